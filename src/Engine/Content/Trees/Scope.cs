namespace Drellix.Engine.Content.Trees;

/// <summary>What was written in one template, with its variants: links look only among these.</summary>
sealed class Scope
{
    public ObjectPlan? Top { get; set; }
}
