namespace Drellix.Game.Battle.Abilities;

/// <summary>Leaves things on the ground below its object.</summary>
public sealed class SpawnPassive : Component
{
    [Setting] SceneObject _separateObjPrefab;

    /// <param name="chance">Of each, in percent.</param>
    public void TrySpawn(int quantity, float chance)
    {
        for (int i = 0; i < quantity; i++)
            if (GameServices.GetResultByRate(chance)) PoolServices.SpawnAndInjectObject(_separateObjPrefab, Transform.Position.WithZ(0));
    }
}
