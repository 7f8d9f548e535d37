namespace Drellix.Game.Battle.Squad;

/// <summary>Stands on the model of a vehicle and makes its parts known to the squad's object.</summary>
public sealed class PlayerRefMapper : Component
{
    [Setting("Exhaust and tracks.")] SceneObject? _movingEffects;
    [Setting("Of the model that is seen.")] Animator _jeepAnimator;
    [Setting("Template of that model.")] public SceneObject Body { get; private set; }
    [Inject] readonly DrellixPlayer _player;

    public void Map() => _player.SetMap(_movingEffects, Body);

    public void Link()
    {
        Map();
        _player.Get<PlayerMovement>()!.JeepAnimator = _jeepAnimator;
        _player.Get<PlayerHitVisual>()?.SetRenderer(_jeepAnimator.Transform);
    }

    public void OnOffVisual(bool isOn) => _jeepAnimator.Object.SetActive(isOn);
}
