namespace Drellix.Game.Battle.Level;

public partial class LevelManager : IChecked
{
    const int Solid = 1 << Layers.Obstacle | 1 << Layers.HighBlock | 1 << Layers.PathBlock | 1 << Layers.Water;

    /// <summary>Walls and water press out whoever begins in them, also to the side from which he never comes back.</summary>
    public IEnumerable<string> Check()
    {
        if (!SceneDirector.IsGamingScene(Transform.Root.Object.Name)) yield break;
        var walls = Object.GetAllBelow<Collider>(withInactive: true).FindAll(static wall => !wall.Trigger && (Layers.Bit(wall.Object.Layer) & Solid) != 0);
        foreach (var enemy in Object.GetAllBelow<BaseEnemy>(withInactive: true))
        {
            var place = enemy.Transform.Position.Flat();
            if (IsPressedOut(enemy) && walls.Exists(wall => wall.ClosestPoint(place) == place))
                yield return $"{enemy.Object.Name} of {Transform.Root.Object.Name} begins in a wall or in the water at {place.X:0.#} {place.Y:0.#}.";
        }
    }

    /// <summary>Boats and divers swim, and who lies in ambush is carried out of his rock.</summary>
    static bool IsPressedOut(BaseEnemy enemy) => enemy.Get<Collider>() is { Trigger: false } && enemy.Get<AmbushMovement>() is null;
}
