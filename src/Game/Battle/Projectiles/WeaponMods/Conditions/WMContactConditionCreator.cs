/*
 * Builds the condition that a row's script names and hands it the same row.
 */
namespace Drellix.Game.Battle.Projectiles;

public sealed class WMContactConditionCreator(Container container, WMContactConditionBlueprint conditions)
{
    public AWMContactCondition CreateContactCondition(int id) => Scripts.Create<AWMContactCondition>(container, conditions[id].ConditionScript, conditions[id]);
}
