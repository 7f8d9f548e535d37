/*
 * Keeps a BaseEnemy as a target that hides when its health runs out and returns after a pause. The
 * enemy component holds the health; OnStep watches it and counts _timeToReturn down, which is
 * above zero only while the enemy is away. Revive ends the pause and may also be called before it
 * is over.
 */
namespace Drellix.Game.DevTools.CombatTrial;

/// <summary>An enemy that only stands there. It leaves the field when it is destroyed and comes back after a while.</summary>
public sealed class TrialEnemy : TrialBody
{
    [Setting("Seconds.")] float _absence = 2.5f;
    [Setting("What is seen of it.")] SceneObject _look = null!;
    [Setting("Shows its health over its head.")] Bar? _bar;
    [Setting("Effect of its end.")] string _explosion = "Explosion";

    BaseEnemy _enemy = null!;
    float _timeToReturn;

    public override float Health => _enemy.Health;

    public override float MaxHealth => _enemy.MaxHealth;

    public override KilledBy Attacker => KilledBy.PlayerShot;

    public override string Stats => $"""
        Defence {_enemy.GetEnemyRecord().Def:0}
        Weak to {string.Join(", ", _enemy.GetEnemyRecord().DamageWeakness)}
        """;

    /// <summary>Enemies have none.</summary>
    public override void Shield(float percent)
    {
    }

    public override void Revive()
    {
        _timeToReturn = 0;
        _look.Show();
        _bar?.Object.Show();
        // Switching the component off and on has to restore its health, as nothing else here does.
        // Were it still at zero, the next step would hide the enemy again.
        _enemy.Enabled = false;
        _enemy.Enabled = true;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        _enemy = Get<BaseEnemy>()!;
    }

    protected override void OnStep()
    {
        _bar?.Value = Health / MaxHealth;
        // Comes before the test of health, which can still be zero during the pause, so that one
        // end gives one explosion and does not restart the countdown.
        if (_timeToReturn > 0)
        {
            _timeToReturn -= GameTime.StepLength;
            if (_timeToReturn <= 0) Revive();
        }
        else if (Health <= 0)
        {
            _timeToReturn = _absence;
            _look.Hide();
            _bar?.Object.Hide();
            PoolServices.SpawnEffect(_explosion, Transform.Position, GameServices.RotIdentity);
        }
    }
}
