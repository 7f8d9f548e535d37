/*
 * Slides an enemy a little with each world step: OnAdd stores the direction, the trigger starts
 * the routine, and the end of the buff stops it. The routine is prepared once and serves each
 * application.
 */
namespace Drellix.Game.Battle.Combat.BuffSystem.Effects.Control;

/// <summary>Pushes an enemy that is no boss away from the caster, up to the next wall. FloatValue1: world units a second.</summary>
public sealed class KnockEnemyBack : ABuffEffect
{
    readonly BaseEnemy? _enemy;
    readonly PathAgent? _agent;
    readonly Routine? _push;
    Vector3 _knockBackDirection;

    public KnockEnemyBack(BuffEffectRecord record, BuffCast cast) : base(record, cast)
    {
        _enemy = cast.Target.Object.Get<BaseEnemy>();
        _agent = cast.Target.Object.Get<PathAgent>();
        _push = _enemy?.PrepareRoutine(Push());
    }

    /// <summary>
    /// Without a caster the direction is zero and the enemy stays in place.
    /// </summary>
    public override void OnAdd(IFactor? factorCastBuff, IBuffHolder target) => _knockBackDirection = WayFrom(factorCastBuff, target);

    protected override void OnTrigger()
    {
        if (_enemy is { IsBoss: false }) _push?.Start();
    }

    protected override void OnEnd() => _push?.Stop();

    IEnumerable<Wait> Push()
    {
        // Has no end of its own; only the Stop in OnEnd breaks it off.
        while (true)
        {
            yield return Wait.Step;
            Slide(_enemy!);
        }
    }

    void Slide(BaseEnemy enemy)
    {
        var place = enemy.Transform.Position;
        float size = enemy.EnemySize + 0.5f;
        const int walls = LevelServices.RAYCAST_BLOCK_WHEELS;
        // With an EnemySize of 1, a box of 1.5 looks 1.5 units ahead, and a hit skips this step.
        if (enemy.World.Physics.BoxCast(place.Flat(), new Vector2(size), 0, _knockBackDirection.Flat(), size, walls, out _)) return;
        place += _knockBackDirection * (Record.FloatValue1 * GameTime.StepLength);
        enemy.Transform.Position = place;
        _agent?.Teleport(place);
    }
}
