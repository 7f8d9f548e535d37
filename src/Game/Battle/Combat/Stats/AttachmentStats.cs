namespace Drellix.Game.Battle.Combat.Stats;

/// <summary>The sum of the attachments in one slot of the squad.</summary>
public sealed class AttachmentStats
{
    public readonly PerkStats perks = new();

    public void Update(ReadOnlySpan<float> perkValues) => perks.Update(perkValues);

    public void Refresh() => perks.Refresh();
}
