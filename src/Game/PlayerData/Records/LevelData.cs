using System.Text.Json.Serialization;

namespace Drellix.Game.PlayerData.Records;

/// <summary>Progress in the campaign: an entry for each level that was cleared, at the level's number.</summary>
public sealed class LevelData : IData
{
    public List<LevelNode> Levels { get; set; }

    public void Init() => Levels = [];

    public void Validate()
    {
        Levels = StoredList.Fill(Levels);
        foreach (var node in Levels)
        {
            node.Validate();
            if (node.Stars.Count == 0) node.Stars.Add(1);
        }
    }

    public override string ToString() => $"L: {Levels.Count}";
}

public sealed class LevelNode
{
    /// <summary>A star code for each difficulty cleared, one decimal digit a star.</summary>
    [JsonPropertyName("s")] public List<int> Stars { get; set; }

    [JsonPropertyName("d")] public List<int> DestroyedPrisons { get; set; }

    public void Init()
    {
        Stars = [];
        DestroyedPrisons = [];
    }

    public void Validate()
    {
        Stars ??= [];
        DestroyedPrisons ??= [];
    }
}
