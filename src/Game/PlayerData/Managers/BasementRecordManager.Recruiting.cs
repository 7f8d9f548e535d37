namespace Drellix.Game.PlayerData.Managers;

// New staff. Rolling keeps nothing: who wants to have a member calls SaveNewStaff.

public sealed partial class BasementRecordManager
{
    /// <summary>Stands for the rank that the player has now.</summary>
    const int CurrentRank = -1;

    /// <summary>The numbers go round: after so many the same head comes again in other clothes, and after so many the same picture.</summary>
    const int HeadCount = 14, PictureCount = 56;

    /// <summary>How many in a row have different heads, and how many different pictures: a large draw, and all who come with the base.</summary>
    const int HeadsApart = 10, PicturesApart = 20;

    /// <summary>Pictures of each <see cref="StaffAvatarType"/> that can be rolled.</summary>
    static readonly int[] _avatarQuantity = [587, 0, 0, 0, 0, 0, 0];

    /// <summary>Pictures of those who came last.</summary>
    readonly Queue<int> _latestAvatars = new();

    [Inject] readonly StaffInfoBlueprints _staffNames;
    [Inject] readonly StaticStaffBlueprint _staticStaff;
    [Inject] readonly GachaBlueprint _gacha;
    [Inject] readonly StaffAcquisitionBlueprint _staffSeeds;

    [field: AllowNull]
    StaffAcquisition Acquisition => field ??= new(_staffSeeds, _staffPassives);

    public StaffRecord CreateNewStaff(int playerRank) => CreateNewStaffWithCustomRankSeed(null, playerRank, 0);

    /// <param name="extendID">How many others were made and not yet saved.</param>
    public StaffRecord CreateNewStaffWithCustomRankSeed(IReadOnlyList<float>? bonusRankSeed, int playerRank, int extendID)
    {
        playerRank = ResolveRank(playerRank);
        var stats = Acquisition.GetStatNewStaff(playerRank, bonusRankSeed);
        var staff = new StaffRecord(false, stats, Acquisition.GetRankStaff(stats));
        SetRandomInfoToStaff(staff, extendID, playerRank);
        return staff;
    }

    public StaffRecord CreateNewStaffWithRank(int rankStaff, int extendID, int playerRank)
    {
        var staff = new StaffRecord(false, Acquisition.GetStatNewStaffWithRank(rankStaff), rankStaff);
        SetRandomInfoToStaff(staff, extendID, ResolveRank(playerRank));
        return staff;
    }

    /// <summary>A member that the table describes.</summary>
    public StaffRecord CreateNewStaticStaff(int id, int extendID)
    {
        var row = _staticStaff[id];
        var staff = new StaffRecord(false, row.StatPoints, Acquisition.GetRankStaff(row.StatPoints)) { ID = GetNextStaffID(extendID), Passive = row.PassiveID };
        staff.SetInfo(StaffInfoType.FirstName, row.FirstNameID);
        staff.SetInfo(StaffInfoType.SecondName, row.LastNameID);
        staff.SetInfo(StaffInfoType.AvatarType, row.AvatarTypeID);
        staff.SetInfo(StaffInfoType.Avatar, row.AvatarID);
        staff.SetInfo(StaffInfoType.Nationality, row.NationalID);
        return staff;
    }

    public void SetRandomInfoToStaff(StaffRecord staff, int extendID, int playerRank)
    {
        var (names, random) = (_staffNames[0], World.Current.Random);
        staff.SetInfo(StaffInfoType.FirstName, random.Range(0, names.FirstNameCollection.Count));
        staff.SetInfo(StaffInfoType.SecondName, random.Range(0, names.SecondNameCollection.Count));
        staff.SetInfo(StaffInfoType.AvatarType, (int)StaffAvatarType.SET_A);
        staff.SetInfo(StaffInfoType.Avatar, AvoidLatestFaces(GetRandomAvatarID((int)StaffAvatarType.SET_A)));
        staff.SetInfo(StaffInfoType.Nationality, random.Range(0, names.NationalityCollection.Count));
        staff.ID = GetNextStaffID(extendID);
        staff.Passive = Acquisition.GetRandomSkillId(playerRank);
        if (staff.Passive >= 0) ApplyPassive(staff, _staffPassives[staff.Passive]);
    }

    /// <summary>One that nobody has, while there is such a one.</summary>
    public int GetRandomAvatarID(int avatarType)
    {
        int count = _avatarQuantity[avatarType];
        var taken = basement.Staffs.Where(staff => staff.AvatarTypeID == avatarType).Select(staff => staff.AvatarID).ToHashSet();
        int[] free = [.. Enumerable.Range(0, count).Where(id => !taken.Contains(id))];
        return free.Length > 0 ? World.Current.Random.Pick(free) : World.Current.Random.Range(0, count);
    }

    /// <summary>
    /// People who come together look different: the next free picture takes the place of one that looks like somebody who has just come. Nobody gets
    /// the picture of somebody from the table.
    /// </summary>
    int AvoidLatestFaces(int avatarID)
    {
        const int set = (int)StaffAvatarType.SET_A;
        int count = _avatarQuantity[set];
        int different = Enumerable.Range(avatarID, count).Select(id => id % count)
            .FirstOrDefault(id => !LooksLikeLatest(id) && !IsPictureFromTable(id) && !IsExistStaffWithAvatar(set, id), avatarID);
        RememberFace(different);
        return different;
    }

    void RememberFace(int avatarID)
    {
        _latestAvatars.Enqueue(avatarID);
        if (_latestAvatars.Count >= PicturesApart) _latestAvatars.Dequeue();
    }

    bool LooksLikeLatest(int avatarID) =>
        _latestAvatars.Any(latest => (latest - avatarID) % PictureCount == 0)
        || _latestAvatars.TakeLast(HeadsApart - 1).Any(latest => (latest - avatarID) % HeadCount == 0);

    bool IsPictureFromTable(int avatarID) => _staticStaff.Any(person => (PictureOf(person) - avatarID) % PictureCount == 0);

    /// <summary>The same picture in SET_A, which begins with those of SET_B and SET_C.</summary>
    static int PictureOf(StaticStaffData person) => person.AvatarID + (person.AvatarTypeID == (int)StaffAvatarType.SET_C ? HeadCount / 2 : 0);

    /// <inheritdoc cref="StaffAcquisition.HighestStat"/>
    public int GetHighestStat() => Acquisition.HighestStat;

    public int GetRankStaffWithStat(int[] statPoints) => Acquisition.GetRankStaff(statPoints);

    public bool IsExistStaffWithAvatar(int avatarType, int avatarID) =>
        basement.Staffs.Exists(staff => staff.AvatarTypeID == avatarType && staff.AvatarID == avatarID);

    /// <summary>Staff from the table are known by their picture.</summary>
    public bool CheckExistStaticStaff(StaffRecord staff) => IsExistStaffWithAvatar(staff.AvatarTypeID, staff.AvatarID);

    /// <summary>Somebody of a banner whom the player has; the first of the table when there is nobody.</summary>
    public StaffRecord GetRandomExistStaticStaff(int bannerID)
    {
        var owned = _gacha.GetListStaticStaffWithBannerID(bannerID).FindAll(id => CheckExistStaticStaff(CreateNewStaticStaff(id, 0)));
        return CreateNewStaticStaff(owned.Count == 0 ? 0 : World.Current.Random.Pick(owned), 0);
    }

    /// <summary>Draws from a banner. Nothing is granted here, and the staff are not saved.</summary>
    /// <param name="records">The staff, and whether they are from the table.</param>
    /// <returns>The rewards; one of staff names the member by id and has the rarity as its level.</returns>
    public ResourceRecord[] StaffGacha(out List<(StaffRecord Staff, bool IsStatic)> records, int bannerID, int times)
    {
        records = [];
        var rewards = new List<ResourceRecord>();
        int[] drawn = [.. Enumerable.Range(0, times).Select(_ => GameServices.RandomIndexFromRates(_gacha.GetFloatRates(bannerID) ?? []))];
        // All others must look different from those whose faces are given.
        foreach (int index in drawn)
            if (_gacha.GetRewardGacha(bannerID, index) is { Type: ResourceType.Staff, ItemID: >= 0 and var id }) RememberFace(PictureOf(_staticStaff[id]));
        foreach (int index in drawn)
        {
            var reward = _gacha.GetRewardGacha(bannerID, index);
            if (reward.Type == ResourceType.Staff)
            {
                bool isStatic = reward.ItemID >= 0;
                var staff = isStatic ? CreateNewStaticStaff(reward.ItemID, records.Count) : CreateNewStaffWithRank(reward.Level, records.Count, CurrentRank);
                records.Add((staff, isStatic));
                reward = reward with { ItemID = staff.ID, Level = _gacha.GetRankRewardGacha(bannerID, index) };
            }
            rewards.Add(reward);
        }
        var extra = _gacha.GetExtraReward(bannerID);
        rewards.Add(extra with { Amount = extra.Amount * times });
        return [.. rewards];
    }

    int ResolveRank(int playerRank) => playerRank == CurrentRank ? player.GetPlayerRank() : playerRank;

    void ApplyPassive(StaffRecord staff, StaffPassiveData passive)
    {
        int stat = passive.GetIdStatIncrease();
        if (stat < 0) return;
        staff.StatPoints[stat] += (int)(passive.GetPercentIncrease() / 100f * staff.StatPoints[stat]) + passive.GetFlatIncrease();
        staff.Rank = Acquisition.GetRankStaff(staff.StatPoints);
        staff.Validate();
    }
}
