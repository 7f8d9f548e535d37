namespace Drellix.Game.Battle.Bosses;

/// <summary>A wall that parts at the height at which the squad stood as it was fired: half of it leaves to the left, half to the right.</summary>
public sealed class BossHorizontalSplitShoot : VlyHorizontalNLinearShot
{
    const float Aside = 90;

    float _splitHeight;

    protected override IEnumerable<Wait> Volley()
    {
        _splitHeight = TargetTransform?.Position.Y ?? 0;
        foreach (var wait in base.Volley()) yield return wait;
    }

    protected override void Prepare(VlyBullet bullet, int column)
    {
        if (bullet is BossAlterAngleBullet turning) turning.SetAlterData(_splitHeight, column % 2 == 0 ? -Aside : Aside);
    }
}
