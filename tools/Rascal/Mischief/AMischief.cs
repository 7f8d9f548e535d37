namespace Drellix.Rascal.Mischief;

/// <summary>One kind of thing that a player does who tries everything. A new one is a class in this folder; nothing else names it.</summary>
abstract class AMischief
{
    /// <summary>How often it comes, beside the others.</summary>
    public virtual int Share => 10;

    /// <summary>Also while a page with a bar is in sight.</summary>
    public virtual bool WorksWhileLoading => false;

    /// <summary>The player may have done something in the game by it, which his other device has to hear of.</summary>
    public virtual bool IsDeed => true;

    public virtual bool IsPossible(Career career) => true;

    /// <summary>Gives what was done, in a few words.</summary>
    public abstract string Do(Career career, Random chance);
}
