namespace Drellix.Game.Battle.Level;

/// <summary>What the picture may show of a level. Behind its gate little is built, so it ends there.</summary>
public sealed class LevelView : Component
{
    [Setting] BoxCollider _box;
    [Setting("World units behind the last gate that are still shown.")] float _behindGate = 16;

    protected override void OnCreated()
    {
        float end = float.NegativeInfinity;
        foreach (var gate in Transform.Parent!.Object.GetAllBelow<LevelGate>(withInactive: true)) end = MathF.Max(end, gate.Transform.Position.Y);
        if (float.IsInfinity(end)) return;
        float start = _box.Bounds.Min.Y, length = end + _behindGate - start;
        _box.Size = _box.Size with { Y = length };
        Transform.Position = Transform.Position with { Y = start + length / 2 };
    }
}
