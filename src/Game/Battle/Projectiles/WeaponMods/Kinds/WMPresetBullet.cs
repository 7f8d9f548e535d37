namespace Drellix.Game.Battle.Projectiles;

/// <summary>Its parts stand in one row of a table of its own, whatever vehicle is on the field.</summary>
public class WMPresetBullet : AWMProjectile
{
    [Setting("Row in the table of preset bullets.")] int _ID;
    [Inject] readonly WMPresetBulletBlueprint _presets;

    int _exceptionInstanceId;

    /// <summary>What it came out of does not stop it.</summary>
    public void SetException(int instanceID) => _exceptionInstanceId = instanceID;

    protected override void OnCreated()
    {
        _builtInSkill = _presets[_ID];
        _modSkill = null;
        base.OnCreated();
    }

    protected override void OnTriggerEnter(Contact contact)
    {
        if (contact.Other.Object.Id != _exceptionInstanceId) base.OnTriggerEnter(contact);
    }
}
