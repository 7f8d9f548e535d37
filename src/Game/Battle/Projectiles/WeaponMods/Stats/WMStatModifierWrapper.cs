/*
 * Runs a bullet's lasting modifiers at the shot and in flight steps. Each works on what those
 * before it left, so order matters where one sets a value and another scales it.
 */
namespace Drellix.Game.Battle.Projectiles;

public sealed class WMStatModifierWrapper(IEnumerable<AWMBulletStatModifier> modifiers) : WMBaseWrapper<AWMBulletStatModifier>(modifiers)
{
    /// <summary>The modifier by which strategies scale the damage of their bullets.</summary>
    public const int CUSTOME_DAMAGE_MOD_ID = 1;

    public void ApplyOnShoot()
    {
        foreach (var modifier in InterChangeModifiers) modifier.ApplyOnShoot();
    }

    public void ApplyOnUpdate(float deltaTime)
    {
        foreach (var modifier in InterChangeModifiers) modifier.ApplyOnUpdate(deltaTime);
    }

    /// <summary>
    /// False, with a null mod, when no modifier has this id.
    /// </summary>
    public bool TryGetStatModifier(int id, [NotNullWhen(true)] out AWMBulletStatModifier? mod)
    {
        mod = Find(id);
        return mod is not null;
    }
}
