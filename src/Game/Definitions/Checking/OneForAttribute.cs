namespace Drellix.Game.Definitions.Checking;

/// <summary>A list with one entry for each of another column, such as the weights of rewards. The check of the tables sees to it.</summary>
[AttributeUsage(AttributeTargets.Property)]
public sealed class OneForAttribute(string column) : Attribute
{
    public string Column { get; } = column;
}
