namespace Drellix.Game.Battle.Bosses;

/// <summary>The boss has worn itself out: a hatch stands open, steam shows it from afar, and every hit hurts more. Let nothing else fly meanwhile.</summary>
public sealed class WeakMomentAction : ANormalAction, IBossDefendPower
{
    const string Sound = "boss_weak";

    static readonly int _weak = Animator.IdOf("Weak");

    [Setting("Seconds.")] float _time = 2.5f;
    [Setting("Factor on the damage that it takes.")] float _damage = 1.5f;
    [Setting] BaseBoss _boss;
    [Setting("Its switch Weak opens the hatch.")] Animator _animator;
    [Setting("Shown meanwhile.")] SceneObject? _steam;

    public void Defend(float damageIncome, out float damageOutcome) => damageOutcome = damageIncome * _damage;

    public override void Execute()
    {
        base.Execute();
        _boss.AddDefendPower(this);
        Show(true);
        AudioManager.Play2DSfx(Sound);
        After(_time, End);
    }

    protected override void OnStopped()
    {
        _boss.RemoveDefendPower(this);
        Show(false);
    }

    void Show(bool isOpen)
    {
        _animator.SetSwitch(_weak, isOpen);
        _steam?.SetActive(isOpen);
    }
}
