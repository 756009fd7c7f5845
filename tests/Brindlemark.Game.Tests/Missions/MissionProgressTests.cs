/*
 * Sets up a started game and one mission, calls AssessProgress and looks at the status that
 * results.
 */
namespace Brindlemark.Game.Tests;

public class MissionProgressTests
{
    /// <summary>
    /// One goal of 1 is met and one of 2 is not. A mission not yet accepted stays so even when its
    /// goal is met. A completed HireCrafter mission stays complete with its goal unmet, whereas a
    /// completed Bounty falls back to In_Progress.
    /// </summary>
    [Theory]
    [InlineData(MissionType.HireCrafter, MissionStatus.In_Progress, 1, MissionStatus.Complete)]
    [InlineData(MissionType.HireCrafter, MissionStatus.In_Progress, 2, MissionStatus.In_Progress)]
    [InlineData(MissionType.HireCrafter, MissionStatus.Not_Accepted, 1, MissionStatus.Not_Accepted)]
    [InlineData(MissionType.HireCrafter, MissionStatus.Complete, 2, MissionStatus.Complete)]
    [InlineData(MissionType.IncreaseAverageCrafterLevel, MissionStatus.In_Progress, 1, MissionStatus.Complete)]
    [InlineData(MissionType.Bounty, MissionStatus.Complete, 5, MissionStatus.In_Progress)]
    public void A_mission_is_assessed_against_its_baseline(
        MissionType type, MissionStatus before, int goal, MissionStatus after)
    {
        using var game = TestGame.Start();
        var mission = new ActiveMission { missionType = type, missionStatus = before, quantity = goal };
        mission.AssessProgress();
        Assert.Equal(after, mission.missionStatus);
    }
}
