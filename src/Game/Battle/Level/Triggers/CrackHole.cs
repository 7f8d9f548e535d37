/*
 * Hides the hole on creation, then shows it and plays the crack a single time, whether the first
 * tagged entry or a direct call to StartCracking comes first.
 */
namespace Drellix.Game.Battle.Level;

/// <summary>Ground that breaks open.</summary>
public sealed class CrackHole : OneTimeColliderTrigger
{
    [Setting("The hole, with what keeps the squad out of it.")] SceneObject _holeCol;
    [Setting] Animator _animator;
    [Setting("State of the animator.")] string _animateName = "Crack";

    bool _cracked;

    public override void OnTrigger() => StartCracking();

    public void StartCracking()
    {
        if (_cracked) return;
        _cracked = true;
        _holeCol.Show();
        _animator.Play(_animateName);
    }

    protected override void OnCreated() => _holeCol.Hide();
}
