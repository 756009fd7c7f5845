using Brindlemark.Game.Ui.Heroes;

namespace Brindlemark.Game.Ui.Expeditions;

// Changing the party, and all that is shown of it.
public sealed partial class BeginExpeditionPanel
{
    /// <summary>Picks a hero up, puts the held one down, or asks for a hero to fill an empty place.</summary>
    public void PartyPositionClicked(int index)
    {
        if (draft is null || !IsShown)
            return;
        if (currentMemberIndex >= 0)
        {
            draft.Swap(currentMemberIndex, index);
            ClearCurrentMemberSelection();
        }
        else if (draft[index] is not null)
        {
            currentMemberIndex = index;
            RefreshParty();
        }
        else if (isContinuingExpedition)
        {
            SoundManager.instance.DoInvalidActionBeep();
        }
        else
        {
            addMemberPosition = index;
            var excluded = PlayerData.instance.heroes.Where(hero => !draft.MayJoin(hero));
            HeroesList.OnDisplayHeroesForQuest?.Invoke([.. excluded.Select(hero => hero.uniqueUnitId)]);
        }
    }

    public void AddHeroIntoPosition(HeroData hero)
    {
        if (addMemberPosition >= 0)
            draft?.Add(hero, addMemberPosition);
        addMemberPosition = -1;
        ClearCurrentMemberSelection();
    }

    public void RemoveMember(int index)
    {
        currentMemberIndex = index;
        RemoveCurrentMember_Click();
    }

    public void RemoveCurrentMember_Click()
    {
        if (currentMemberIndex >= 0)
            draft?.Remove(currentMemberIndex);
        ClearCurrentMemberSelection();
    }

    public void ClearCurrentMemberSelection()
    {
        currentMemberIndex = -1;
        RefreshParty();
    }

    /// <param name="index">The place of the one hero whose values to show; -1 for the whole party.</param>
    public void EvaluatePartyStats(int index)
    {
        List<HeroData> counted = [.. partySoFar.Where((_, place) => index < 0 || place == index).OfType<HeroData>()];
        var summary = new PartySummary(counted, PlayerOptions.ShowPartyMinMaxAverage.Value);
        (textHealth.Value, textArmor.Value, textAccuracy.Value) = (summary.health, summary.armor, summary.accuracy);
        (textCritical.Value, textLuck.Value, textDamage.Value) = (summary.critical, summary.luck, summary.damage);
        textCarryingCapacity.Value = $"{summary.carryingCapacity}";
        textCommand.Value = $"{(int)(counted.FirstOrDefault()?.bonusCommand ?? 0)}";
        textCommand.Colour = index < 0 && isAboveCommandPartySize ? Tone.Loss : Tone.Text;
    }

    public void CheckPartySizeAndRequirements()
    {
        if (draft is null)
            return;
        textPartySize.Text = DescribePartySize();
        foreach (var member in partyMembers)
        {
            var isLeader = member.hero is not null && member.hero == draft.leader;
            member.SetLeaderAndCommand(isLeader, isLeader ? (int)member.hero!.bonusCommand : 0,
                draft.hasRoomForAnother);
        }

        ShowRequirements(draft.requirements);
        ShowDifficulty(draft.difficulty);
        textTimeRequired.Value = BrindlemarkUtils.SecondsToTimeString(draft.seconds, true).TrimEnd();
    }

    private void HandleAddingCancelled() => addMemberPosition = -1;

    private void RefreshParty()
    {
        if (draft is null)
            return;
        var isHolding = currentMemberIndex >= 0;
        foreach (var member in partyMembers)
        {
            (member.hero, member.isContinueMode) = (draft[member.index], isContinuingExpedition);
            if (isHolding && member.index != currentMemberIndex)
                member.ShowSwapSymbol();
            else if (isContinuingExpedition)
                member.HideSymbols();
        }

        imageDeleteMember.IsActive = isHolding && draft.mayRemove;
        EvaluatePartyStats(currentMemberIndex);
        CheckPartySizeAndRequirements();
    }

    private string DescribePartySize()
    {
        var low = isBelowMinPartySize ? PARTY_TOO_SMALL_COLOR : PARTY_NORMAL_COLOR;
        var high = isAboveMaxPartySize ? PARTY_TOO_BIG_COLOR
            : isAboveCommandPartySize ? PARTY_LEADERSHIP_LACKING_COLOR
            : PARTY_NORMAL_COLOR;
        return partySizeMinLimit > 1
            ? $"Party (<color=#{low}>Min {partySizeMinLimit}</color>, <color=#{high}>Max {partySizeMaxLimit}</color>)"
            : $"Party (<color=#{high}>Max {partySizeMaxLimit}{(isAboveCommandPartySize ? "!" : "")}</color>)";
    }
}
