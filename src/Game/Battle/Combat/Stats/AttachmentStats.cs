namespace Drellix.Game.Battle.Combat.Stats;

/// <summary>The sum of the attachments in one slot of the squad.</summary>
public sealed class AttachmentStats(ReadOnlySpan<float> perkValues)
{
    public readonly PerkStats perks = new(perkValues);

    public void Update(ReadOnlySpan<float> perkValues) => perks.Update(perkValues);

    public void Refresh() => perks.Refresh();
}
