namespace Drellix.Engine.UI.Text;

/// <summary>Texts in the player's language. Whatever shows a term asks again after a change of language.</summary>
public sealed class Terms
{
    Func<string, string> _find = static term => term;

    /// <summary>Gives the text of a term.</summary>
    public Func<string, string> Find
    {
        get => _find;
        set
        {
            _find = value;
            Change();
        }
    }

    internal int Version { get; private set; } = 1;

    /// <summary>Redraws all bound labels.</summary>
    public void Change() => Version++;
}
