namespace Drellix.Game.Battle.Bosses;

/// <summary>Flies its curve in the time of its table, and bursts at the squad on its way or at its end.</summary>
public sealed class Boss45A1Bullet : ACurveMissile
{
    [Setting("World units to the edge of the squad.")] float _rangeExplode = 1;

    public Boss45A1Bullet() => _acceleration = 0;

    public override void Shoot(float deltaTime, Vector3[] points)
    {
        _flyTime = _autoReleaseTime;
        base.Shoot(deltaTime, points);
    }

    protected override void Hurt() => HurtSquadWithin(_rangeExplode + GameServices.PlayerSize);

    /// <summary>Its flying part hands its contacts on.</summary>
    protected override void OnTriggerEnter(Contact contact)
    {
        if (contact.Other.IsSquad()) BurstInFlight();
    }
}
