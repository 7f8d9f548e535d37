/*
 * Paves the band that its base class lays out, once for the main line and once for each branch.
 * Build cuts the way into courses and AddStones fills each from left to right. Pavements with the
 * same line, width, course and joint draw the same chances, so their Stones ranges can divide one
 * set of stones between them.
 */
namespace Drellix.Engine.Rendering.Shapes;

/// <summary>Stones in courses along a line through points. Several of different colours can share the stones of one street.</summary>
public sealed class Pavement : Band
{
    [Setting("Length of a course, in world units.")] public float Course { get; set; } = 1;

    [Setting("Between two stones, in world units.")] public float Joint { get; set; } = 0.07f;

    [Setting("Which of the stones it has, from one share to another: 0 0.8 leaves every fifth to another pavement at the same place.")]
    public Between Stones { get; set; } = new(0, 1);

    protected override void AddSettings(ref ulong key)
    {
        base.AddSettings(ref key);
        Mix(ref key, Course);
        Mix(ref key, Joint);
        Mix(ref key, Stones.Low);
        Mix(ref key, Stones.High);
    }

    private protected override void Build(MeshBuilder builder, SmoothWay way)
    {
        // The fixed seed is what makes pavements at the same place agree on their stones.
        var scatter = new Scatter(7);
        int courses = way.StepsOf(Course);
        // Half a joint as a share of a course: 0.07 and 1 give 0.035, taken off at both ends.
        float gap = Joint / 2 / Course;
        for (int i = 0; i < courses; i++)
        {
            var (left, right) = Rims(way, (i + gap) / courses);
            var (nextLeft, nextRight) = Rims(way, (i + 1 - gap) / courses);
            AddStones(builder, scatter, left, right, nextLeft, nextRight);
        }
    }

    /// <summary>Side by side, broader than long, so that no joint runs on from course to course for long.</summary>
    void AddStones(MeshBuilder builder, Scatter scatter, Vector3 left, Vector3 right, Vector3 nextLeft, Vector3 nextRight)
    {
        float stone = Course / Width;
        for (float from = 0, to; from < 1; from = to + Joint / Width)
        {
            to = from + stone * scatter.Range(0.9f, 2);
            // A rest narrower than 0.7 of a course joins this stone. At width 4 and course 1 that
            // is from 0.825 on.
            if (to > 1 - 0.7f * stone) to = 1;
            // The share is drawn even for a stone left out, which keeps the sequence in step. The
            // upper end is excluded, so 0 0.8 and 0.8 1 never both take a stone.
            if (scatter.Next() is var share && (share < Stones.Low || share >= Stones.High)) continue;
            var (near, far) = (Vector3.Lerp(left, right, from), Vector3.Lerp(nextLeft, nextRight, from));
            Face(builder, near, Vector3.Lerp(left, right, to), far, Vector3.Lerp(nextLeft, nextRight, to));
        }
    }
}
