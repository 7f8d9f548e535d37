namespace Drellix.Game.Battle.Bosses;

/// <summary>From now on a spawner makes something else.</summary>
public sealed class Boss100ChangeAnimationEventPrefab : AInstantAction
{
    [Setting(Required = true)] SceneObject _prefabToChange;
    [Setting] ObjectSpawnerPro _script;

    protected override void Do() => _script.ChangePrefab(_prefabToChange);
}
