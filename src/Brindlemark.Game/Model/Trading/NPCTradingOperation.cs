namespace Brindlemark.Game.Model.Trading;

/// <summary>Which way the goods go, seen from the customer.</summary>
public enum NPCTradingOperation
{
    NPCisBuying = 0,
    NPCisSelling = 1,
}
