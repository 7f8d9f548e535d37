/*
 * Lays each outline flat at height 0 of the object and hands it to the builder as a sheet of its
 * own. The second number of a point becomes depth, so height comes only from where the object is
 * placed.
 */
namespace Drellix.Engine.Rendering.Shapes;

/// <summary>Flat areas of one colour on the ground, as in a drawing. Their height decides what covers what.</summary>
public sealed class Patches : Shape
{
    [Setting("The outline of each: across and along, with \";\" between two areas. It must be seen whole from its middle.", Required = true)]
    public PointRows Of { get; set; }

    protected override bool HasDents => true;

    protected override void AddSettings(ref ulong key)
    {
        foreach (var outline in Of.Rows)
        {
            // The length marks where an outline ends; otherwise the same points split differently,
            // such as 3 and 4 or 4 and 3, would give one key.
            Mix(ref key, outline.Length);
            foreach (var point in outline)
            {
                Mix(ref key, point.X);
                Mix(ref key, point.Y);
            }
        }
    }

    protected override void Build(MeshBuilder builder)
    {
        foreach (var outline in Of.Rows)
        {
            var ring = Array.ConvertAll(outline, static point => new Vector3(point.X, 0, point.Y));
            builder.Sheet(ring);
        }
    }
}
