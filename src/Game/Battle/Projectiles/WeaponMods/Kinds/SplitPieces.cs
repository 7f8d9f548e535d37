namespace Drellix.Game.Battle.Projectiles;

/// <summary>A bullet that came out of another one. It never splits again, and passes what that one hit.</summary>
public interface ISplitPiece
{
    /// <summary>Begins with the looks of the bullet that it is made of.</summary>
    void TakeOver(AWMPlayerBullet source);

    /// <param name="instanceID">Of the object with the collider.</param>
    void SetException(int instanceID);
}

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
        var piece = new TPiece();
        piece.TakeOver(old);
        old.Destroy();
        made.Add(piece);
        _byBullet.Add(source, made);
        return made;
    }
}

public sealed class WMSplitSpawnedBullet : AWMProjectile, ISplitPiece
{
    /// <summary>Rows of what nearly all bullets do: hurt, and end.</summary>
    static readonly int[] _contacts = [0, 1];

    int _exceptionInstanceId;

    public void TakeOver(AWMPlayerBullet source)
    {
    }

    public void SetException(int instanceID) => _exceptionInstanceId = instanceID;

    protected override void CreateContactMods() => AddContactMods(_contacts, -1, -1);

    protected override void OnTriggerEnter(Contact contact)
    {
        if (contact.Other.Object.Id != _exceptionInstanceId || contact.Other.Object.Layer == Layers.Obstacle) base.OnTriggerEnter(contact);
    }
}

public sealed class WMSplitSpawnedRay : AWMRay, ISplitPiece
{
    int _exceptionInstanceId;

    public void TakeOver(AWMPlayerBullet source)
    {
        if (source is AWMRay ray) CopyLook(ray);
    }

    public void SetException(int instanceID) => _exceptionInstanceId = instanceID;

    public override void CastBox(Vector3 position, Vector2 direction, float distance, int mask)
    {
        Spare(_exceptionInstanceId);
        bool isHit = FindNext(position, direction, mask, out var hit);
        float length = isHit ? hit.Distance : _maxLength;
        _baseRay.Init(position, Heading.OfUnit(direction.At(0)), length);
        var contact = isHit ? position + (direction * length).At(0) : default;
        OnContactSolve(new ContactSolveInfo(isHit ? hit.Collider : null, contact, position, direction));
    }

    /// <summary>It never goes on.</summary>
    public override void CastSubBox(Vector3 position, Vector2 direction, int mask, int exceptionID)
    {
    }
}
