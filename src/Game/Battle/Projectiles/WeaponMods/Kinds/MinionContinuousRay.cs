/*
 * Hands its row to BelongTo before the inherited set-up runs.
 */
namespace Drellix.Game.Battle.Projectiles;

public sealed class MinionContinuousRay : AWMContinuousRay
{
    [Setting] MinionRow _row = new();

    protected override void OnCreated()
    {
        BelongTo(_row);
        base.OnCreated();
    }
}
