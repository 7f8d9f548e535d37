namespace Drellix.Game.Battle.Units;

/// <summary>A lasting effect on one enemy, such as fire. Each class is there at most once.</summary>
public interface IAffect
{
    void Execute(BaseEnemy baseEnemy);

    /// <summary>It was given again.</summary>
    void Renew();

    void Dispose();
}
