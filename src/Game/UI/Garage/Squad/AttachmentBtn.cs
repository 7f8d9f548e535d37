using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Garage;

/// <summary>Shows the attachments of the vehicle as a small stack of plates in the colours of their ranks, the best on top.</summary>
public sealed class AttachmentBtn : EquipmentBtn
{
    /// <summary>Where the stack lies, by the number of its plates, so that its middle stays in place.</summary>
    static readonly Vector2[] _places = [default, default, new(-5.4f, -3.2f), new(-9.6f, -6.9f), new(-12.4f, -7.4f)];

    [Setting("The plates, the top one first.")] Widget[] _images = [];
    [Setting("Holds the plates.")] UIRect _scaler;

    [Inject] readonly ItemBGSO _itemBgso;

    Vector2? _home;

    /// <param name="listRank">From the highest to the lowest.</param>
    public void ShowListAttachment(IReadOnlyList<int> listRank)
    {
        int count = Math.Min(listRank.Count, _images.Length);
        ShowImage(count > 0);
        for (int i = 0; i < _images.Length; i++)
        {
            _images[i].Object.SetActive(i < count);
            if (i < count) _images[i].Style = _itemBgso.GetAttachmentBtnWithStar(listRank[i]);
        }
        _home ??= _scaler.AnchoredPosition;
        if (count > 0) _scaler.AnchoredPosition = _home.Value + _places[Math.Min(count, _places.Length - 1)];
    }

    void ShowImage(bool isActive)
    {
        ShowImage(-1, null);
        PlusIcon.Object.SetActive(!isActive);
        _scaler.Object.SetActive(isActive);
    }
}
