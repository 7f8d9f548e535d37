namespace Drellix.Game.Battle.Projectiles;

/// <summary>Calls others when it touches anything, and when it has flown its time.</summary>
public class EnemyBulletBaseWithEventMark : EnemyBulletBaseVly
{
    [Setting("Its time is over.")] Calls _onLifeTimeEndEvent = new();
    [Setting("It touches something, whatever that is; before it hurts it.")] Calls _onTriggerEvent_Any = new();

    protected override bool ResolveRelease()
    {
        if (IsTimeOver) _onLifeTimeEndEvent.Run();
        return base.ResolveRelease();
    }

    protected override void OnTriggerEnter(Contact contact)
    {
        _onTriggerEvent_Any.Run();
        base.OnTriggerEnter(contact);
    }
}
