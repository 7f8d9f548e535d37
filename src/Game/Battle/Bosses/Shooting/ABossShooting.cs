namespace Drellix.Game.Battle.Bosses;

/// <summary>One gun of a boss. It has numbers of its own: a row of the table, or what its template says. Each shot needs the trigger.</summary>
public abstract class ABossShooting : AShootingAction
{
    /// <summary>Seconds from the last shot of a run to the first one of the next, or both would fly as one.</summary>
    const float Breath = 0.8f;

    [Setting("Row in the tables of enemies and bosses with the numbers of this gun; 0 for those below.", RowOf = EnemyBlueprint.Tables)] int _partId;
    [Setting("Shots of a volley.")] protected int _noShot = 4;
    [Setting("Seconds after a volley; below 0 for single shots.")] float _restTime = -1;
    [Setting("Seconds between two shots.")] float _delayBetween = 1;
    [Inject] readonly EnemyBlueprint _enemies;

    protected override EnemyRecord Record => _partId > 0 ? _enemies[_partId] : base.Record;

    protected override float Delay => _partId > 0 ? base.Delay : _delayBetween;

    protected override int VolleyShots => _partId > 0 ? base.VolleyShots : _noShot;

    /// <summary>The first shot of a volley waits for its delay too.</summary>
    protected override float VolleyRest => (_partId > 0 ? base.VolleyRest : _restTime) is >= 0 and var rest ? rest + Delay : -1;

    protected override bool IsStrict => true;

    /// <summary>What the last run has left of a long rest holds up no other one.</summary>
    public override void Execute()
    {
        RestAtMost(Breath);
        base.Execute();
    }

    /// <param name="tolerance">See <see cref="Rotations.AreNear"/>.</param>
    protected bool IsFacing(float tolerance) => Rotations.AreNear(rotateBody.Rotation, Heading.OfUnit(AimPoint - rotateBody.Position), tolerance);

    /// <param name="degrees">In a physics step.</param>
    protected void TurnBy(float degrees) => Heading.TurnTo(rotateBody, AimPoint, degrees / GameTime.StepLength);
}
