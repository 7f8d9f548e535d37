namespace Drellix.Engine.Scenes;

/// <summary>Numbers and names of the layers. A mask is the OR of <c>1 &lt;&lt; layer</c>.</summary>
public static class Layers
{
    public const int Default = 0, SightBlock = 3, PathBlock = 4, Player = 6, Enemy = 7, PlayerShot = 8, EnemyShot = 9,
        Obstacle = 10, Construct = 13, Target = 14, HighBlock = 15, Air = 16, PlayerFlickering = 17, PlayerShield = 19, Inert = 23;

    public const int Count = 32;

    static readonly Dictionary<string, int> _numbers = new(StringComparer.OrdinalIgnoreCase)
    {
        [nameof(Default)] = Default, [nameof(SightBlock)] = SightBlock, [nameof(PathBlock)] = PathBlock, [nameof(Player)] = Player,
        [nameof(Enemy)] = Enemy, [nameof(PlayerShot)] = PlayerShot, [nameof(EnemyShot)] = EnemyShot, [nameof(Obstacle)] = Obstacle,
        [nameof(Construct)] = Construct, [nameof(Target)] = Target, [nameof(HighBlock)] = HighBlock, [nameof(Air)] = Air,
        [nameof(PlayerFlickering)] = PlayerFlickering, [nameof(PlayerShield)] = PlayerShield, [nameof(Inert)] = Inert,
    };

    public static IEnumerable<string> Names => _numbers.Keys;

    public static int Bit(int layer) => 1 << (layer & 31);

    public static bool TryGetNumber(string name, out int layer) => _numbers.TryGetValue(name, out layer);

    /// <summary>The number of a layer by name, -1 when there is none.</summary>
    public static int NumberOf(string name) => _numbers.GetValueOrDefault(name, -1);

    public static string NameOf(int layer) => _numbers.FirstOrDefault(pair => pair.Value == layer).Key ?? "";

    public static int MaskOf(params ReadOnlySpan<string> names)
    {
        int mask = 0;
        foreach (var name in names)
            if (_numbers.TryGetValue(name, out int layer)) mask |= Bit(layer);
        return mask;
    }
}
