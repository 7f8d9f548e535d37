namespace Drellix.Engine.Content;

/// <summary>A component or record that checks itself once content was filled in and corrected.</summary>
public interface IChecked
{
    /// <summary>One line for each mistake; it is reported with the file and line that made the thing.</summary>
    IEnumerable<string> Check();
}
