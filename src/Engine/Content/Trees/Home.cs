namespace Drellix.Engine.Content.Trees;

/// <summary>Where a link was written; it is looked up from there, even when it was handed over as a parameter.</summary>
sealed class Home(Scope scope, List<Home> table)
{
    public Scope Scope { get; } = scope;

    /// <summary>The homes of links that came as parameters; <see cref="LinkText"/> refers to them by number.</summary>
    public List<Home> Table { get; } = table;

    public ObjectPlan? At { get; set; }
}
