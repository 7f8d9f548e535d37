namespace Drellix.Game.UI.Shared;

/// <summary>The stars of an item's rank or of a level's difficulties.</summary>
public class StarView : Component
{
    const int Difficulties = 3;

    [Setting("Found on its own node or near it.")] Stars _stars;

    public void ShowStarRate(int currentStar, int maxStar) => (_stars.Count, _stars.Lit) = (maxStar, currentStar);

    public virtual void ShowStar(int currentStar, int maxStar) => ShowStarRate(currentStar, maxStar);

    /// <summary>All of them lit.</summary>
    public void ShowStar(int star)
    {
        Object.SetActive(true);
        ShowStar(star, star);
    }

    /// <summary>A star for each difficulty, lit where the level's decimal digit says so, the first in the units.</summary>
    public void ShowStarLevel(int star)
    {
        ShowStar(Difficulties);
        uint lit = 0;
        for (int i = 0; i < Difficulties; i++)
            if (LevelServices.Decode(star, i)) lit |= 1u << i;
        _stars.LitOnes = lit;
    }

    public void Hide() => Object.SetActive(false);

    /// <summary>Stands on a star, so that effects can go there.</summary>
    public virtual Transform GetPosStar(int intStar) => _stars.NodeOf(intStar);
}
