namespace Drellix.Game.Battle.Projectiles;

/// <summary>Swells as it flies, and goes through whatever it touches.</summary>
public sealed class EnemyFlameBullet : EnemyBulletBaseVly
{
    [Setting("Size at the muzzle.")] float _firstScale = 0.4f;
    [Setting("Size at the end.")] float _lastScale = 1.6f;

    /// <summary>One that was large at its end begins small again.</summary>
    public override void SetActive(bool isActive)
    {
        base.SetActive(isActive);
        Transform.LocalScale = new Vector3(_firstScale);
    }

    public override void UpdateMove(float deltaTime)
    {
        base.UpdateMove(deltaTime);
        float share = AutoReleaseTime > 0 ? MathF.Min(1, _selfTimeCount / AutoReleaseTime) : 1;
        Transform.LocalScale = new Vector3(_firstScale + (_lastScale - _firstScale) * share);
    }

    protected override void OnTriggerEnter(Contact contact)
    {
        if (contact.Other.IsSquad()) HitPlayer(contact.Other);
    }
}
