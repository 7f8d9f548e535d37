namespace Drellix.Game.PlayerData.Records;

/// <summary>A saved block that can start anew and mend itself.</summary>
public interface IData
{
    /// <summary>The values of a new player.</summary>
    void Init();

    /// <summary>Makes what a stored or received copy lacks and resets what is out of range.</summary>
    void Validate();
}
