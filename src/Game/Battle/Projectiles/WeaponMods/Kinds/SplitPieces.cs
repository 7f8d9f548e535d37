namespace Drellix.Game.Battle.Projectiles;

/// <summary>Templates of such pieces. They look like their bullet, and the pool keeps them apart from it.</summary>
public sealed class SplitPieces
{
    readonly Dictionary<SceneObject, SceneObject> _byBullet = [];

    public SceneObject PieceOf<TPiece>(AWMPlayerBullet bullet) where TPiece : AWMPlayerBullet, ISplitPiece, new()
    {
        var source = PoolServices.GetBulletTemplate(bullet.Object) ?? bullet.Object;
        if (_byBullet.TryGetValue(source, out var known)) return known;
        var made = bullet.World.Content.Make(source, PoolServices.BulletPoolTransform);
        made.Hide();
        made.Name = $"{source.Name} piece";
        var old = made.Get<AWMPlayerBullet>()!;
        // More of them may be made after its vehicle has left the field.
        var piece = new TPiece { Vehicle = bullet.Vehicle };
        piece.TakeOver(old);
        old.Destroy();
        made.Add(piece);
        _byBullet.Add(source, made);
        return made;
    }
}

/// <summary>A bullet that came out of another one. It never splits again, and passes what that one hit.</summary>
public interface ISplitPiece
{
    /// <summary>Begins with the looks of the bullet that it is made of.</summary>
    void TakeOver(AWMPlayerBullet source);

    /// <param name="instanceID">Of the object with the collider.</param>
    void SetException(int instanceID);
}
