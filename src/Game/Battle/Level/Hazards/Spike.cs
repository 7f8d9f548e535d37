/*
 * Slides the spikes along one local axis and switches their collider with them; Active and
 * DeActive leave the timing to their caller.
 */
using Drellix.Engine.Tweens;

namespace Drellix.Game.Battle.Level;

/// <summary>Spikes that come out of the ground and go back.</summary>
public sealed class Spike : Component
{
    [Setting("What hurts; on while they are out.")] Collider? _hitBox;
    [Setting] Transform _spikeTrans;
    [Setting("The way that they come out, seen from their own place.")] Axis _axis = Axis.Y;
    [Setting("The spikes come out to the other side.")] bool _inverse;
    [Setting("World units.")] float _height = 0.5f;
    [Setting("Seconds of the way out, and of the way back.")] float _duration = 0.2f;

    public void Active()
    {
        _hitBox?.Enabled = true;
        // Ends a way back that is still running, so two tweens don't move the spikes at once.
        _spikeTrans.KillTweens();
        _spikeTrans.MoveLocalTo(_axis, _inverse ? -_height : _height, _duration).WithEase(Ease.OutBack);
    }

    public void DeActive()
    {
        // Harm ends as the way back begins, not when the spikes are down.
        _hitBox?.Enabled = false;
        _spikeTrans.KillTweens();
        _spikeTrans.MoveLocalTo(_axis, 0, _duration);
    }

    protected override void OnCreated() => _hitBox?.Enabled = false;
}
