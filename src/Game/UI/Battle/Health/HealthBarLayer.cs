namespace Drellix.Game.UI.Battle;

/// <summary>The part of the canvas on which the bars of units stand.</summary>
public sealed class HealthBarLayer : Singleton<HealthBarLayer>
{
    [Setting("A view with an EnemyHealthView.")] SceneObject _template;

    public EnemyHealthView? Take() => PoolServices.SpawnObject(_template, Transform.Position, Transform).Object.Get<EnemyHealthView>();
}
