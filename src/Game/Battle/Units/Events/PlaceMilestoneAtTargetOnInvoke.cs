/*
 * Moves an existing mark instead of making one; the squad goes before _targetTransform, and with
 * neither the mark stays where it is.
 */
namespace Drellix.Game.Battle.Units;

/// <summary>Puts a mark where something is.</summary>
public sealed class PlaceMilestoneAtTargetOnInvoke : Component
{
    [Setting("The mark.")] Transform _milestone;
    [Setting("Puts the mark where the squad is.")] bool _atPlayer = true;
    [Setting("Where the mark comes when that is not at the squad.")] Transform? _targetTransform;
    [Setting("Anywhere around that place.")] bool _randomizeAround;
    [Setting("World units.")] float _radius = 1;
    [Inject] readonly PlayerTransform _playerTransform;

    public void PlaceMilestone()
    {
        // The random offset belongs to the other place only; at the squad the mark lands exactly.
        if (_atPlayer) _milestone.Position = _playerTransform.GetPosition;
        else if (_targetTransform is not null)
            _milestone.Position = _targetTransform.Position + (_randomizeAround ? World.Random.InDisc() * _radius : default).At(0);
    }
}
