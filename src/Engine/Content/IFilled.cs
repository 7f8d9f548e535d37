namespace Drellix.Engine.Content;

/// <summary>A record or catalogue that corrects itself after content filled it: derive, clamp, sort.</summary>
public interface IFilled
{
    void OnFilled();
}
