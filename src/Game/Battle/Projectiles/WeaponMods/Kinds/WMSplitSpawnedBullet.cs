/*
 * A piece of a split bullet that ignores contact with the object set by SetException and takes
 * nothing over from its source.
 */
namespace Drellix.Game.Battle.Projectiles;

public sealed class WMSplitSpawnedBullet : AWMProjectile, ISplitPiece
{
    /// <summary>Rows of what nearly all bullets do: hurt, and end.</summary>
    static readonly int[] _contacts = [0, 1];

    int _exceptionInstanceId;

    public void TakeOver(AWMPlayerBullet source)
    {
    }

    public void SetException(int instanceID) => _exceptionInstanceId = instanceID;

    protected override void CreateContactMods() => AddContactMods(_contacts, -1, -1);

    protected override void OnTriggerEnter(Contact contact)
    {
        // An obstacle counts even when it is the excepted object, so walls still reach the base
        // handling.
        if (contact.Other.Object.Id != _exceptionInstanceId || contact.Other.Object.Layer == Layers.Obstacle) base.OnTriggerEnter(contact);
    }
}
