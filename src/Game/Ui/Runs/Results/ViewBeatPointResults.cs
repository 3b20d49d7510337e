/*
 * Leads the four player cards through the result together. The phase goes from Waiting to Own to
 * Team to Done, and update moves it on only when all cards report that they are done. inTurn
 * spreads an action over the cards so that they don't move in step. tellAgain can take the phase
 * back to Own when results change, while hardSkip goes straight to Done.
 */
namespace Qvx.Game;

/// <summary>A card for each player. First everybody's own ribbons are told, then those of the team.</summary>
public class ViewBeatPointResults : ViewBase
{
    const int BETWEEN_CARDS = 10, BETWEEN_CENTRED = 5, BETWEEN_THROWS = 20, MS_A_RIBBON = 3000, MS_AROUND = 5000;

    enum Phase { Waiting, Own, Team, Done }

    const string ALONE = "SoloResultView";

    readonly ViewBeatPointResultPlayer[] cards;
    public readonly MetaBeatPointsResultForOneLevel metaBPResults;
    public Callback? onAnimFinished;
    Phase phase;

    public ViewBeatPointResultPlayer viewPlayer1 => cards[0];
    public bool hasFinishedAllRibbonAnim => phase == Phase.Done;

    public ViewBeatPointResults(UIBase screen, DisplayObject? visual, MetaBeatPointsResultForOneLevel result) : base(screen, visual)
    {
        metaBPResults = result;
        visualMc?.gotoAndStop(1);
        // Four cards are made whatever the number of players. A single player gets the solo clip
        // in place of the first. numPlayers reads metaBPResults, which is why that is set above.
        cards = [.. Enumerable.Range(1, 4).Select(i => new ViewBeatPointResultPlayer(screen, child(i == 1 && numPlayers == 1
            ? ALONE : $"Player{i}ResultView")))];
    }

    int numPlayers => metaBPResults.listAll.Count(row => !row.isNull());

    public override void refresh()
    {
        base.refresh();
        if (cards == null || destroyed) return;
        visualMc?.gotoAndStop(Math.Max(1, numPlayers));
        for (var i = 0; i < cards.Length; i++)
        {
            cards[i].metaResult = metaBPResults.listAll[i];
            cards[i].refresh();
        }
    }

    void inTurn(Action<ViewBeatPointResultPlayer> deed, int frames)
    {
        deed(cards[0]);
        for (var i = 1; i < cards.Length; i++)
        {
            // The copy matters: the waiting lambda would otherwise share i, which is 4 by the time
            // it runs and lies past the end of cards.
            var card = cards[i];
            // With 10 frames between them the cards act at 0, 10, 20 and 30.
            CallbackWaitEffect.addWaitCallFctToActor(actor!, () => deed(card), i * frames);
        }
    }

    public void playAnim()
    {
        phase = Phase.Own;
        inTurn(card => card.playAnimIndividualRibbon(), BETWEEN_CARDS);
    }

    public override void update()
    {
        base.update();
        if (phase is Phase.Waiting or Phase.Done || !Array.TrueForAll(cards, card => card.isAnimDone())) return;
        if (phase == Phase.Own) playTeam();
        else triggerEndAnim();
    }

    void playTeam()
    {
        phase = Phase.Team;
        for (var i = 0; i < cards.Length; i++)
        {
            // Set for all cards before their turns. A card still waiting for its turn would
            // otherwise stand at its first team ribbon and count as done.
            cards[i].stopAtFirstTeamBonus = false;
            cards[i].hasToPlaySound = i == 0;
        }
        inTurn(card => card.playTeamRibbon(), BETWEEN_CARDS);
    }

    public void triggerEndAnim()
    {
        if (hasFinishedAllRibbonAnim) return;
        // Changed before the callback runs, so that the callback already sees
        // hasFinishedAllRibbonAnim as true.
        phase = Phase.Done;
        Callback.callOnce(ref onAnimFinished);
    }

    /// <summary>Straight to the end.</summary>
    public void hardSkip()
    {
        // Coins in the air go first, because skip writes the full sum into each bank.
        ViewChallengeBankInUI.destroyFlyingCoins();
        foreach (var card in cards) card.skip();
        triggerEndAnim();
    }

    /// <summary>Somebody has come back, or was thought to have won less: these cards are told from their beginning.</summary>
    public void tellAgain(List<int> places)
    {
        // The solo clip no longer fits when a second player has a result. The first card is
        // rebuilt on its normal clip and told again too; if the caller had already listed place 0,
        // Distinct below drops the duplicate.
        if (numPlayers > 1 && cards[0].visualRaw?.name == ALONE)
        {
            cards[0] = new ViewBeatPointResultPlayer((UIBase)actor!, child("Player1ResultView"));
            places.Add(0);
        }
        refresh();
        if (phase == Phase.Waiting) return;
        phase = Phase.Own;
        // The earlier callback may have been used up by triggerEndAnim. One that is still waiting
        // is kept.
        onAnimFinished ??= new Callback(animCentered);
        foreach (var place in places.Distinct()) cards[place].tellAgain();
    }

    public void skipRibbon(ModelPlayer modelPlayer) =>
        Array.Find(cards, card => !card.isNull() && card.metaResult.modelPlayer.isEquals(modelPlayer))?.skipRibbon();

    public void animCentered() => inTurn(card => card.animCentered(), BETWEEN_CENTRED);
    public void throwAllCoinInBank(ViewBeatPointsBank bank) => inTurn(card => card.throwAllCoinInBank(bank), BETWEEN_THROWS);
    public void setAllBankTo0() => Array.ForEach(cards, card => card.setBankAt0());
    public void setBankAsCharge(bool b) => Array.ForEach(cards, card => card.viewBPBank.isChargeMode = b);
    /// <summary>
    /// The 3000 for a ribbon equals the 2250 it is shown plus the 750 its coins fly.
    /// </summary>
    public float getTimeOfAnimApprox() => MS_A_RIBBON * metaBPResults.getMaxNumRibbonsAwardedToOnePlayer() + MS_AROUND;

    public void animBeat()
    {
        foreach (var card in cards)
            if (card.visualRaw != null) EffectKickBackUI.addToActor(actor!, card.visualRaw, 0, -5);
    }
}
