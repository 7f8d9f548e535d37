/*
 * Puts count marks at equal steps from head to tail, moving the given mark to the first step and
 * copying it for the rest.
 */
namespace Drellix.Game.UI.Battle;

/// <summary>Marks the goals on a bar, at equal distances.</summary>
public sealed class HealthBarSeparator : Component
{
    [Setting("The first mark; the others are copies of it.")] UIRect _separator;
    [Setting("The ends of the bar; the last mark stands at the tail.")] UIRect _headPivot, _tailPivot;

    public void Setup(int count)
    {
        if (count < 1) return;
        var head = _headPivot.Position;
        // Four marks stand at 1/4, 2/4, 3/4 and the tail itself; the head gets none.
        var step = (_tailPivot.Position - head) / count;
        _separator.Position = head + step;
        for (int i = 2; i <= count; i++) World.Content.Make(_separator.Object, _separator.Parent!).Transform.Position = head + i * step;
    }
}
