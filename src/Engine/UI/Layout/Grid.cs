/*
 * Lays children out in two passes: the first counts them and finds the common cell, the second
 * sizes and places each one from the top left. The base class calls Place when something has
 * changed, and again if the node's own size changed through it. Both passes must walk the same
 * children through Next.
 */
namespace Drellix.Engine.UI.Layout;

/// <summary>Children in rows of a fixed count, in cells as large as the largest child. Stretched children fill their cell.</summary>
public sealed class Grid : LayoutWidget
{
    [Setting("Cells in a row.")] public int Columns { get; set; } = 1;

    [Setting("Stretched children fill the last row, however few they are.")] public bool Stretch { get; set; }

    protected override Vector2 Place(in Area area)
    {
        int columns = Math.Max(1, Columns), count = 0;
        var cell = Vector2.Zero;
        for (int at = 0; Next(ref at) is { } child; count++)
        {
            // A stretched child asks for an even share: 320 wide, gap 10 and 3 columns give 100.
            float width = child.Anchor.IsWide ? (area.Width - Gap.X * (columns - 1)) / columns : child.Width;
            cell = Vector2.Max(cell, new Vector2(width, child.Anchor.IsTall ? 0 : child.Height));
        }
        int rows = (count + columns - 1) / columns;
        var content = new Vector2(Length(Math.Min(count, columns), cell.X, Gap.X), Length(rows, cell.Y, Gap.Y));
        var align = Look.Align;
        float left = area.Min.X + (area.Width - content.X) * ((align & Alignment.Left) != 0 ? 0 : (align & Alignment.Right) != 0 ? 1 : 0.5f);
        float top = area.Max.Y - (area.Height - content.Y) * ((align & Alignment.Top) != 0 ? 0 : (align & Alignment.Bottom) != 0 ? 1 : 0.5f);
        // 5 children in 3 columns leave 2, which widen from number 3 on. A full last row gives 0,
        // so the branch that divides by it is not reached.
        int number = 0, last = Stretch ? count % columns : 0;
        for (int at = 0; Next(ref at) is { } child; number++)
        {
            if (number == count - last)
            {
                cell.X = (area.Width - Gap.X * (last - 1)) / last;
                left = area.Min.X;
            }
            var size = new Vector2(child.Anchor.IsWide ? cell.X : child.Width, child.Anchor.IsTall ? cell.Y : child.Height);
            if (size != child.Size) child.TakeSize(size);
            var corner = new Vector2(left + number % columns * (cell.X + Gap.X), top - number / columns * (cell.Y + Gap.Y) - cell.Y);
            child.PlaceCorner(corner + (cell - size) * child.Anchor.Own);
        }
        return content;
    }

    /// <summary>
    /// Width stays, since stretched cells are reckoned from it.
    /// </summary>
    protected override Vector2 FitSize(Vector2 content) => Rect.Size with { Y = content.Y };

    static float Length(int count, float size, float gap) => count == 0 ? 0 : count * (size + gap) - gap;
}
