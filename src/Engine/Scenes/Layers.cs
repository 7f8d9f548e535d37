namespace Drellix.Engine.Scenes;

/// <summary>Numbers and names of the layers. A mask is the OR of <c>1 &lt;&lt; layer</c>.</summary>
public static class Layers
{
    public const int Default = 0, SightBlock = 3, PathBlock = 4, Player = 6, Enemy = 7, PlayerShot = 8, EnemyShot = 9,
        Obstacle = 10, Construct = 13, Target = 14, HighBlock = 15, Air = 16, PlayerFlickering = 17, PlayerShield = 19,
        Water = 20, Inert = 23;

    public const int Count = 32;

    /// <summary>Both sides' shots, which are tested along their way.</summary>
    public const int Shots = (1 << PlayerShot) | (1 << EnemyShot);

    static readonly Dictionary<string, int> _numbers = new(StringComparer.OrdinalIgnoreCase)
    {
        [nameof(Default)] = Default, [nameof(SightBlock)] = SightBlock, [nameof(PathBlock)] = PathBlock, [nameof(Player)] = Player,
        [nameof(Enemy)] = Enemy, [nameof(PlayerShot)] = PlayerShot, [nameof(EnemyShot)] = EnemyShot, [nameof(Obstacle)] = Obstacle,
        [nameof(Construct)] = Construct, [nameof(Target)] = Target, [nameof(HighBlock)] = HighBlock, [nameof(Air)] = Air,
        [nameof(PlayerFlickering)] = PlayerFlickering, [nameof(PlayerShield)] = PlayerShield,
        [nameof(Water)] = Water, [nameof(Inert)] = Inert,
    };

    /// <summary>
    /// Which layers touch which; each pair stands once. Shots pass over areas of the Default layer and leave the gun
    /// emplacements that fire them; low blocks (PathBlock) and water stop wheels and feet only. A knocked player is not rammed again.
    /// Inert touches nothing.
    /// </summary>
    static readonly int[] _touching = Matrix(
        (Default, [Default, PathBlock, Water, Player, Enemy, Obstacle, Construct, Target, HighBlock, Air, PlayerFlickering]),
        (SightBlock, [PlayerShot, EnemyShot]),
        (PathBlock, [Player, PlayerFlickering, Enemy]),
        (Water, [Player, PlayerFlickering, Enemy]),
        (Player, [Enemy, EnemyShot, Obstacle, Construct, Target, HighBlock]),
        (PlayerFlickering, [EnemyShot, Obstacle, Construct, Target, HighBlock]),
        (Enemy, [Enemy, PlayerShot, Obstacle, Construct, HighBlock]),
        (PlayerShot, [Obstacle, Construct, Target, HighBlock, Air, PlayerShield]),
        (EnemyShot, [Obstacle, HighBlock, PlayerShield]));

    public static int Bit(int layer) => 1 << (layer & 31);

    /// <summary>The mask of the layers that a layer's colliders touch.</summary>
    public static int Touching(int layer) => _touching[layer & 31];

    public static bool TryGetNumber(string name, out int layer) => _numbers.TryGetValue(name, out layer);

    public static int MaskOf(params ReadOnlySpan<string> names)
    {
        int mask = 0;
        foreach (var name in names)
            if (_numbers.TryGetValue(name, out int layer)) mask |= Bit(layer);
        return mask;
    }

    static int[] Matrix(params (int Layer, int[] Others)[] rows)
    {
        var masks = new int[Count];
        foreach (var (layer, others) in rows)
        {
            foreach (int other in others)
            {
                masks[layer] |= Bit(other);
                masks[other] |= Bit(layer);
            }
        }
        return masks;
    }
}
