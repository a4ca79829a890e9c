/*
 * Runs the content check on a few JSON files in a temporary folder and compares the sentences it
 * gives with those expected. A test writes one file for each kind of definition, then calls
 * Faults, which reads the folder, audits what was read and returns the faults sorted. The number
 * in brackets after a file name is the line on which the faulty definition begins, so moving a
 * line within the JSON changes what must be expected. Most content holds sound neighbours beside
 * the faulty ones, and they prove that the check stays silent where it should.
 */
namespace Tests.Content;

/// <summary>What the check finds in small content that each test writes for itself.</summary>
public sealed class NamesTests : IDisposable
{
    /// <summary>
    /// xUnit makes a new instance for each test, so each has a folder of its own and no file of one
    /// test is seen by another.
    /// </summary>
    readonly string folder = Directory.CreateTempSubdirectory("ironwake").FullName;

    /// <summary>
    /// The folder still holds the written files, so it must be deleted with its content.
    /// </summary>
    public void Dispose() => Directory.Delete(folder, true);

    /// <summary>
    /// Each wrong name is one letter short of a right one or has nothing to match, such as "Dor"
    /// beside "Door". Names in a mind, a wave or a spawned thing are looked up in the scene that
    /// uses them, and so these faults are told at the scene and not in the file that holds the
    /// name.
    /// </summary>
    [Fact]
    public void A_misspelt_name_in_a_scene_or_a_mind_is_told_with_its_file_and_object()
    {
        // The scene offers what the other files refer to: a Door, a Bell that is a SpecialPoint,
        // and a spawn point for Crate in the group North. "Door" in the Bell's list is right and
        // only "Dor" is told. The ExitPoint is there because a scene without one is a fault of its
        // own.
        Write("SceneData", """
            {
              "Den_Scene": {
                "bounds": { "from": [-5, -5], "to": [5, 5] }, "cameraLimits": { "from": [0, 0], "to": [0, 0] },
                "levelData": "Den_Level",
                "objects": [
                  { "name": "Door", "what": {} },
                  { "name": "Bell", "what": { "behaviours": [{ "Kind": "SpecialPoint", "gameObjectsToActivate": ["Door", "Dor"] }] } },
                  { "name": "Heap", "what": { "behaviours": [{ "Kind": "SpawnPoint", "objectTags": ["Crate"], "group": "North" }] } },
                  { "what": { "behaviours": [{ "Kind": "ExitPoint" }] } }
                ]
              }
            }
            """);
        // The wave waits for "Bel" instead of "Bell", and its tag "Crate" fits the spawn point
        // while its group "Nort" does not. It brings no enemy at all, and that is why the level is
        // also told to lack its last boss.
        Write("BossLevelData", """
            {
              "Den_Level": {
                "BossOverrideAI": "Den_Mind",
                "LevelStagesData": [{
                  "ConditionType": "ByTriggerInvoker", "ConditionValue": "Bel",
                  "WaveData": {
                    "ObjectsToSpawn": ["Crate_Thing"], "objectsSpawnCount": 1, "objectTag": "Crate", "objectsGroupName": "Nort"
                  }
                }]
              }
            }
            """);
        // The wave spawns this thing, so its names are sought in the scene as well. "Door" is
        // found there and gives no fault, while the gate "Lid" is not.
        Write("SceneObject", """
            {
              "Crate_Thing": {
                "behaviours": [
                  { "Kind": "ActivateAfterScript", "OBJToActivate": "Door" }, { "Kind": "GateOpener", "elements": [{ "gate": "Lid" }] }
                ]
              }
            }
            """);
        // The group "North" does exist, but only on a SpawnPoint. The mind looks for a WayPoint,
        // so the kind of the behaviour must fit as well as the name of the group.
        Write("FSMDataObject", """
            {
              "Den_Mind": {
                "Nodes": [
                  {
                    "Id": 1, "IsEntry": true, "Connections": [2],
                    "Data": { "Kind": "EnableDisableSpecialPointStateData", "objectsToEnable": ["Bell", "Bel"] }
                  },
                  { "Id": 2, "Connections": [3], "Data": { "Kind": "EnemyKilledTriggerStateData", "enemyTransformName": "Rat" } },
                  { "Id": 3, "Data": { "Kind": "MoveToWaypointStateData", "waypointGroup": "North" } }
                ]
              }
            }
            """);
        // The faults come sorted by character code, so a new expectation has to be put in its
        // sorted place and not where its cause stands in the content.
        Assert.Equal(
            [
                "BossLevelData.json(2): it ends with its last boss, and no wave brings one",
                "SceneData.json(2): Den_Mind looks for a WayPoint in the group \"North\", where there is none",
                "SceneData.json(2): Den_Mind names the SpecialPoint \"Bel\", which is not there",
                "SceneData.json(2): Den_Mind waits for the end of \"Rat\", who never comes",
                "SceneData.json(2): GateOpener of \"Crate_Thing\": gate names the Body \"Lid\", which is not there",
                "SceneData.json(2): SpecialPoint of \"Bell\": gameObjectsToActivate names the object \"Dor\", which is not there",
                "SceneData.json(2): a wave has no spawn point for its objects \"Crate\" in the group \"Nort\"",
                "SceneData.json(2): a wave waits for \"Bel\", which is not there or starts none",
            ],
            Faults("Den_Scene"));
    }

    /// <summary>
    /// The counterpart to the test before: names that the scene itself lacks are accepted if
    /// something spawned brings them. An empty list is expected, so any new rule of the audit that
    /// touches this content shows up here.
    /// </summary>
    [Fact]
    public void A_wave_may_bring_what_starts_the_next_and_a_mind_wait_for_whom_a_booster_calls()
    {
        // The scene has no object called Bell_Thing or Lid_Thing and no WayPoint. Its one spawn
        // point serves both the tag Boss for enemies and the tag Crate for objects, and has no
        // group, just as the spawn data names none.
        Write("SceneData", """
            {
              "Den_Scene": {
                "bounds": { "from": [-5, -5], "to": [5, 5] }, "cameraLimits": { "from": [0, 0], "to": [0, 0] },
                "levelData": "Den_Level",
                "objects": [
                  { "what": { "behaviours": [{ "Kind": "SpawnPoint", "tags": ["Boss"], "objectTags": ["Crate"] }] } },
                  { "what": { "behaviours": [{ "Kind": "ExitPoint" }] } }
                ]
              }
            }
            """);
        // Both things are spawned at the start, so the wave can wait for Bell_Thing although the
        // scene does not list it. The wave brings an enemy with the tag Boss, which spares this
        // level the fault of having no last boss.
        Write("BossLevelData", """
            {
              "Den_Level": {
                "BossOverrideAI": "Den_Mind",
                "StartSpawnData": [{ "ObjectsToSpawn": ["Bell_Thing", "Lid_Thing"], "objectsSpawnCount": 2, "objectTag": "Crate" }],
                "EnemyTemplates": ["Rat_Enemy"],
                "LevelStagesData": [{
                  "ConditionType": "ByTriggerInvoker", "ConditionValue": "Bell_Thing",
                  "WaveData": { "WaveCapacity": 1, "EnemyTags": ["Boss"] }
                }]
              }
            }
            """);
        // Bell_Thing activates Lid_Thing, which is found because it is spawned too. A Bell_Thing
        // that activated nothing would not do, since a wave may not wait for something that
        // "starts none".
        Write("SceneObject", """
            {
              "Bell_Thing": { "behaviours": [{ "Kind": "ActivationPoint", "gameObjectsToActivate": ["Lid_Thing"] }] },
              "Lid_Thing": {}
            }
            """);
        Write("EnemyTemplate", """{ "Rat_Enemy": { "enemyData": { "name": "rat", "Tag": "Boss", "MaxHealth": 1 }, "shape": "rat" } }""");
        // The mind waits for the key of the template, "Rat_Enemy", not for the "rat" in its
        // enemyData. MoveToWaypointStateData names no group here, and without one the missing
        // WayPoint is no fault.
        Write("FSMDataObject", """
            {
              "Den_Mind": {
                "Nodes": [
                  {
                    "Id": 1, "IsEntry": true, "Connections": [2],
                    "Data": { "Kind": "EnemyKilledTriggerStateData", "enemyTransformName": "Rat_Enemy" }
                  },
                  { "Id": 2, "Data": { "Kind": "MoveToWaypointStateData" } }
                ]
              }
            }
            """);
        Assert.Empty(Faults("Den_Scene", "Rat_Enemy"));
    }

    /// <summary>
    /// The circle runs from Cellar_Door to Cellar_Lock, on to Stairs_Lock and back to Cellar_Door.
    /// Asking such a lock whether it is open would go round without end. Both locks on the circle
    /// are told, but neither the door between them nor Key_Lock, which Cellar_Lock holds beside
    /// Stairs_Lock and which leads nowhere.
    /// </summary>
    [Fact]
    public void A_lock_that_waits_for_itself_is_told_instead_of_asked()
    {
        Write("VisualTutorialItem", """{ "Cellar_Door": { "id": "Cellar_Door", "lock": "Cellar_Lock" } }""");
        Write("CompositeLock", """{ "Cellar_Lock": { "locks": ["Key_Lock", "Stairs_Lock"] }, "Key_Lock": {} }""");
        Write("ByDoorLock", """{ "Stairs_Lock": { "door": "Cellar_Door" } }""");
        Assert.Equal(
            ["ByDoorLock.json(1): this lock waits for itself", "CompositeLock.json(1): this lock waits for itself"],
            Faults());
    }

    /// <summary>
    /// Building a thing builds what it holds, so a circle would never come to an end. It is found
    /// both over a detour, as Box_Thing holds Doll_Thing and that holds Box_Thing, and directly, as
    /// Den_Levels names itself.
    /// </summary>
    [Fact]
    public void What_holds_itself_is_told_instead_of_built()
    {
        Write("SceneObject", """
            {
              "Box_Thing": { "objects": [{ "what": "Doll_Thing" }] },
              "Doll_Thing": { "objects": [{ "what": {} }, { "what": "Box_Thing" }] },
              "Shelf_Thing": { "objects": [{ "what": "Box_Thing" }, { "what": "Box_Thing" }] }
            }
            """);
        Write("LevelDataSet", """{ "Den_Levels": { "LevelDataCollection": [{ "LevelData": "Den_Levels" }] } }""");
        Assert.Equal(
            ["LevelDataSet.json(1): it holds itself", "SceneObject.json(2): it holds itself", "SceneObject.json(3): it holds itself"],
            Faults());
    }

    /// <summary>
    /// Both locks ask for level 7, but only one bears the name that belongs to it, so the single
    /// fault is for Attic_Lock.
    /// </summary>
    [Fact]
    public void A_lock_on_a_level_bears_its_number()
    {
        // The two doors open at the same level, which the next test shows to be a fault. Here
        // Attic_Door names the other in "with", and the expected list holds no such complaint.
        Write("VisualTutorialItem", """
            {
              "Cellar_Door": { "id": "Cellar", "lock": "Level7_Lock" },
              "Attic_Door": { "id": "Attic", "lock": "Attic_Lock", "with": "Cellar_Door" }
            }
            """);
        Write("ByAccountLvlLockCondition", """{ "Level7_Lock": { "lvl": 7 }, "Attic_Lock": { "lvl": 7 } }""");
        Assert.Equal(
            ["ByAccountLvlLockCondition.json(1): a lock on level 7 is called Level7_Lock, and its text names that level"],
            Faults());
    }

    /// <summary>
    /// Cellar_Door may open by either part of its OR lock: with Attic_Door at level 7, or by itself
    /// at level 9, where Barn_Door can open too. It is therefore told twice, once for each door
    /// that it may meet.
    /// </summary>
    [Fact]
    public void Doors_that_may_open_together_are_told_with_the_levels_that_have_none()
    {
        Write("VisualTutorialItem", """
            {
              "Attic_Door": { "id": "Attic", "lock": "Level7_Lock" },
              "Barn_Door": { "id": "Barn", "lock": "Barn_Lock" },
              "Cellar_Door": { "id": "Cellar", "lock": "Cellar_Lock" }
            }
            """);
        Write("ByAccountLvlLockCondition", """{ "Level7_Lock": { "lvl": 7 } }""");
        // Barn_Lock has a second condition, on time, beside its level 9. The level still counts
        // for the comparison, since the time may have passed already when the player reaches it.
        Write("CompositeLock", """
            {
              "Barn_Lock": {
                "locks": [{ "Kind": "ByAccountLvlLockCondition", "lvl": 9 }, { "Kind": "ByTimeFromFirstStartLock", "time": 9 }]
              },
              "Cellar_Lock": {
                "type": "OR", "locks": [{ "Kind": "ByDoorLock", "door": "Attic_Door" }, { "Kind": "ByAccountLvlLockCondition", "lvl": 9 }]
              }
            }
            """);
        // Collection demands exactly two faults in this order; sorting puts the one that names
        // Attic_Door first.
        Assert.Collection(Faults(), Tells("Attic_Door"), Tells("Barn_Door"));

        // Builds the check for one fault. It compares only the beginning, because the list of free
        // levels goes on after level 10. In the part shown, 7 and 9 are missing, as these levels
        // have doors.
        static Action<string> Tells(string other) => fault => Assert.StartsWith(
            $"VisualTutorialItem.json(4): it opens together with the {other}: each needs a lock of its own, "
                + "or the player meets two at once; without a door: level 5, level 6, level 8, level 10,",
            fault);
    }

    /// <summary>
    /// Everything here can be read without a fault, yet would go wrong or be out of reach in play.
    /// The faulty pieces are independent of each other and share one set of files, with sound
    /// variants placed beside them.
    /// </summary>
    [Fact]
    public void What_could_be_played_or_bought_only_on_paper_is_told()
    {
        Write("EnemyTemplate", """
            {
              "Rat_Enemy": {
                "enemyData": { "name": "rat", "Tag": "Swarm", "Strength": 5, "MaxHealth": 1 }, "aiData": "Rat_Mind", "shape": "rat"
              }
            }
            """);
        // A capacity of 10 filled with foes of strength 5 makes 2 foes. The second wave waits
        // until 2 are left, which is true as soon as the first has come, so both come at once. The
        // third waits for 3, while the two before it bring 4 together, and is not told.
        Write("BattleLevelData", """
            {
              "Den_Level": {
                "EnemyTemplates": ["Rat_Enemy"],
                "LevelStagesData": [
                  { "ConditionType": "TimeDelay", "ConditionValue": "0", "WaveData": { "WaveCapacity": 10, "EnemyTags": ["Swarm"] } },
                  { "ConditionType": "EnemyLeftCount", "ConditionValue": "2", "WaveData": { "WaveCapacity": 10, "EnemyTags": ["Swarm"] } },
                  { "ConditionType": "EnemyLeftCount", "ConditionValue": "3", "WaveData": { "WaveCapacity": 10, "EnemyTags": ["Swarm"] } }
                ]
              }
            }
            """);
        // The clip is sought as the shape and the name together, "rat nibble", the one name that
        // Faults declares missing. Mole_Mind goes from running away straight back into its attack
        // and may wait there for good; Vole_Mind prepares its attack first, and that step keeps it
        // free of the fault.
        Write("FSMDataObject", """
            {
              "Rat_Mind": {
                "Nodes": [
                  {
                    "Id": 1, "IsEntry": true, "Connections": [2],
                    "Data": { "Kind": "IdleAIStateData", "overrideAnimationClip": "nibble" }
                  },
                  { "Id": 2, "Data": { "Kind": "PreparingAttackAIStateData", "transformsToActivate": ["squeak"] } }
                ]
              },
              "Mole_Mind": {
                "Nodes": [
                  { "Id": 1, "IsEntry": true, "Connections": [2], "Data": { "Kind": "AttackAIStateData" } },
                  { "Id": 2, "Connections": [1], "Data": { "Kind": "RunAwayAIStateData" } }
                ]
              },
              "Vole_Mind": {
                "Nodes": [
                  { "Id": 1, "IsEntry": true, "Connections": [2], "Data": { "Kind": "PreparingAttackAIStateData" } },
                  { "Id": 2, "Connections": [3], "Data": { "Kind": "AttackAIStateData" } },
                  { "Id": 3, "Connections": [1], "Data": { "Kind": "RunAwayAIStateData" } }
                ]
              }
            }
            """);
        // The hero starts at (2, 1). Shelf stands twice, and its first place, (2.9, 0.6), covers
        // the start. Lamp is at the same spot but hangs at height 3, and Shutter is not active, so
        // neither holds the hero in. The scene leaves out the ExitPoint on purpose, which gives
        // the second fault.
        Write("SceneData", """
            {
              "Den_Scene": {
                "bounds": { "from": [-5, -5], "to": [5, 5] }, "cameraLimits": { "from": [0, 0], "to": [0, 0] }, "levelData": "Den_Level",
                "heroStart": [2, 1],
                "objects": [
                  { "name": "Shelf", "what": { "box": [2, 2, 1] }, "at": [[2.9, 0.6], [2, 4]] },
                  { "name": "Lamp", "what": { "box": [1, 1, 1] }, "at": [[2, 1]], "y": 3 },
                  { "name": "Shutter", "active": false, "what": { "objects": [{ "what": { "box": [1, 1, 1] } }] }, "at": [[2, 1]] },
                  { "what": { "behaviours": [{ "Kind": "SpawnPoint", "tags": ["Swarm"] }] } }
                ]
              }
            }
            """);
        Write("EpisodeConfig", """{ "Den_Episode": { "Id": "Den", "levels": [{ "sceneName": "Den_Scene" }] } }""");
        Write("EpisodesSet", """
            {
              "Den_Episodes": { "episodeType": "GemMine", "levelsOrderConfigs": ["Den_Episode"] },
              "Nest_Episodes": { "episodeType": "GemMine", "levelsOrderConfigs": ["Den_Episode"] }
            }
            """);
        // Each buff but the first has one fault. Pin_QB needs a lock on the main weapon, Nap_QB
        // begins anew when taken again and so may be taken only once, and Tea_QB may be taken
        // twice while its booster counts to 1. Sock_QB is sound in itself, and is here for the
        // lock below.
        Write("QuickBuff", """
            { "Sock_QB": { "icon": "sock", "weight": 1, "maxCountPerSession": 2, "booster": { "Kind": "LevelUpBoosterData" } },
              "Pin_QB": { "icon": "pin", "weight": 1, "maxCountPerSession": 1, "booster": { "Kind": "SpawnOnImpactBoosterData" } },
              "Nap_QB": { "icon": "nap", "weight": 1, "maxCountPerSession": 2, "booster": { "Kind": "ByCounterDependentBoosterData" } },
              "Tea_QB": { "icon": "tea", "weight": 1, "maxCountPerSession": 2, "booster": "Tea_Boost" } }
            """);
        Write("ParamModificatorBoosterData", """{ "Tea_Boost": { "parameterType": "MoveSpeed", "value": 1 } }""");
        // The lock asks for 3 socks where Sock_QB allows 2 in a session, so it could never open.
        Write("ByQuickBuffTakenLock", """{ "ThreeSocks_Lock": { "quickBuff": "Sock_QB", "neededLevel": 3 } }""");
        Write("VariableBundleOffer", """{ "Cheese_Bundle": { "priceTag": 1 }, "Bacon_Bundle": { "priceTag": 1 } }""");
        // The group offers both bundles, but the global list below has only Cheese_Bundle.
        // Bacon_Bundle is told because a place in a group alone does not bring it before the
        // player.
        Write("BundleOfferGroup", """{ "Snacks": { "MaxOffersCountAtOnce": 1, "BundleOffers": ["Cheese_Bundle", "Bacon_Bundle"] } }""");
        Write("GlobalBundleOffersConfig", """{ "Offers": { "BundleOffers": ["Cheese_Bundle"] } }""");
        Assert.Equal(
            [
                "BattleLevelData.json(2): wave 2 waits for 2 foes to be left, and wave 1 has no more than 2: both come at once",
                "BundleOfferGroup.json(1): Bacon_Bundle is never offered: GlobalBundleOffersConfig lacks it",
                "ByQuickBuffTakenLock.json(1): it never opens: Sock_QB can be taken 2 times at most, not 3",
                "EnemyTemplate.json(2): its mind warns with \"squeak\", but there is no such attachment",
                "EnemyTemplate.json(2): there is no clip \"rat nibble\"",
                "EpisodesSet.json(3): Den_Episodes has the episodes of GemMine already",
                "FSMDataObject.json(11): node 1 of Mole_Mind never ends if its target gets away: it waits for its weapon to reload",
                "QuickBuff.json(2): with a spray or a beam it does nothing: it needs a ByMainWeaponLock, as MainWeaponShootsOrLobs_Lock",
                "QuickBuff.json(3): taken again it adds nothing, as its booster only begins anew: \"maxCountPerSession\" must be 1",
                "QuickBuff.json(4): it can be taken more often than it counts: Tea_Boost ends at 1, its maxStackCount or perStackData",
                "SceneData.json(2): it has no ExitPoint, so nobody gets out",
                "SceneData.json(2): the hero starts within \"Shelf\", and cannot get out",
            ],
            Faults("Den_Level", "Mole_Mind", "Vole_Mind", "ThreeSocks_Lock", "Pin_QB", "Nap_QB", "Tea_QB"));
    }

    /// <summary>
    /// Covers rewards that come to nothing, or not as promised, and goods that are too cheap,
    /// useless or unclear to the buyer. Most kinds have a sound entry next to the faulty one, so
    /// that a rule which became too strict would fail here as well.
    /// </summary>
    [Fact]
    public void A_win_that_pays_nothing_and_a_good_that_costs_nothing_are_told()
    {
        Write("GameResource", """{ "Soap_Res": { "icon": "soap" } }""");
        // Crate_Shop gives its 9 for play money without limit and is told. Sack_Shop may have the
        // same price and reward because it can be bought only twice, and Jar_Shop because it gives
        // the 9 only with the first purchase.
        Write("ByRealShopData", """
            {
              "Crate_Shop": { "priceTag": 1, "reward": { "resource": "Soap_Res", "resCount": 9 } },
              "Sack_Shop": { "priceTag": 1, "maxBuyCount": 2, "reward": { "resource": "Soap_Res", "resCount": 9 } },
              "Jar_Shop": {
                "priceTag": 1, "reward": { "resource": "Soap_Res" }, "firstPurchaseReward": { "resource": "Soap_Res", "resCount": 9 }
              }
            }
            """);
        // Den_Episode has a reward that is not guaranteed, and no "dropsCount", so nothing is
        // drawn. Nest_Episode draws 2 times among 2 guaranteed rewards, and one of them may come
        // twice while the other stays out.
        Write("EpisodeConfig", """
            {
              "Den_Episode": {
                "id": "Den", "levels": [{ "sceneName": "Den_Scene" }],
                "winRewards": { "rewards": [{ "rewardsSet": { "list": [{ "resource": "Soap_Res" }] } }] }
              },
              "Nest_Episode": {
                "id": "Nest", "levels": [{ "sceneName": "Den_Scene" }],
                "winRewards": {
                  "guaranteedDropsCount": 2,
                  "rewards": [
                    { "guaranteed": true, "rewardsSet": { "list": [{ "resource": "Soap_Res" }] } },
                    { "guaranteed": true, "rewardsSet": { "list": [{ "resource": "Soap_Res", "resCount": 9 }] } }
                  ]
                }
              }
            }
            """);
        Write("AdvertisementResource", """{ "Pass_Res": { "icon": "pass" } }""");
        // Pass_Res can pay in place of an advertisement. A good that is paid by an advertisement
        // and gives Pass_Res would be paid with what it gives.
        Write("ByAdShopData", """{ "Pass_Shop": { "reward": { "resource": "Pass_Res", "resCount": 2 } } }""");
        // 86400 seconds are 24 hours. The time runs from the moment of spending, so what is spent
        // in the evening is not back the next morning.
        Write("RestorableGameResource", """
            { "Zest_Res": { "icon": "zest", "defaultMaxCount": 5, "defaultTimeToRestoreOneSec": 86400 } }
            """);
        // Lunch_Shop gives two rewards with one choice each, so its content is certain, but its
        // "icon" hides that. Dip_Shop has one reward with two sets, so the buyer cannot know which
        // comes. PassBox_Shop is sound in itself; whether it is of use depends on the shelf.
        Write("ByInGameShopData", """
            {
              "PassBox_Shop": {
                "price": { "res": "Soap_Res", "count": 1 },
                "rewards": [{ "sets": [{ "list": [{ "resource": "Pass_Res" }] }] }]
              },
              "Lunch_Shop": {
                "price": { "res": "Soap_Res", "count": 1 }, "icon": "soap",
                "rewards": [{ "sets": [{ "list": [{ "resource": "Soap_Res" }] }] }, { "sets": [{ "list": [{ "resource": "Zest_Res" }] }] }]
              },
              "Dip_Shop": {
                "price": { "res": "Soap_Res", "count": 1 },
                "rewards": [{ "sets": [{ "list": [{ "resource": "Soap_Res" }] }, { "list": [{ "resource": "Pass_Res" }] }] }]
              }
            }
            """);
        Write("FarmOfferByRealShopData", """
            { "Plot_Shop": { "priceTag": 1, "maxBuyCount": 1, "reward": { "resource": "Soap_Res", "resCount": 9 } } }
            """);
        // The choice lies within a single set here, whereas Dip_Shop above has it between two
        // sets. Both give the same complaint.
        Write("MissionSettings", """
            { "Chore": { "rewards": [{ "sets": [{ "list": [{ "resource": "Soap_Res" }, { "resource": "Pass_Res" }] }] }] } }
            """);
        // The three shelves differ in whom they serve. Soap_Shelf has no lock and Spared_Shelf has
        // "noAdsEnable" on, so a good with Pass_Res is told on both. Others_Shelf leaves it off,
        // and there PassBox_Shop is accepted.
        Write("ShopShelfData", """
            {
              "Soap_Shelf": { "place": 1, "items": ["Crate_Shop", "Sack_Shop", "Jar_Shop", "Pass_Shop"] },
              "Spared_Shelf": { "place": 2, "items": ["PassBox_Shop"], "openLock": { "Kind": "ByNoAdsLock", "noAdsEnable": true } },
              "Others_Shelf": { "place": 3, "items": ["PassBox_Shop", "Lunch_Shop", "Dip_Shop"], "openLock": { "Kind": "ByNoAdsLock" } }
            }
            """);
        Assert.Equal(
            [
                "ByAdShopData.json(1): one Pass_Res pays for it in place of the advertisement: it cannot hold them",
                "ByInGameShopData.json(10): nobody sees beforehand what it gives, Soap_Res or another thing: \"shouldBeSaved\" draws it "
                    + "when it is first shown, and a \"baseIcon\" is the picture of a surprise",
                "EpisodeConfig.json(2): its winRewards draw nothing: they need a \"dropsCount\", or what is always given goes into "
                    + "\"onTop\"",
                "EpisodeConfig.json(6): what its winRewards guarantee may come twice or not at all: what is always given goes into "
                    + "\"onTop\"",
                "FarmOfferByRealShopData.json(1): its place decides how often it is sold: it takes no \"maxBuyCount\"",
                "MissionSettings.json(1): nobody sees beforehand what it gives, Soap_Res or another thing: \"shouldBeSaved\" draws it "
                    + "when it is first shown, and a \"baseIcon\" is the picture of a surprise",
                "RestorableGameResource.json(1): it comes back a day after it was spent, not with the new day: let it take some hours, "
                    + "or an IDailyResettable fill it up",
                "ShopShelfData.json(2): \"Crate_Shop\" costs only play money: it needs a \"maxBuyCount\", or most of it as "
                    + "\"firstPurchaseReward\"",
                "ShopShelfData.json(2): \"Pass_Shop\" is of no use to whoever has bought the end of advertisements: it needs a "
                    + "shelf whose ByNoAdsLock has \"noAdsEnable\" off",
                "ShopShelfData.json(3): \"PassBox_Shop\" is of no use to whoever has bought the end of advertisements: it needs a "
                    + "shelf whose ByNoAdsLock has \"noAdsEnable\" off",
                "ShopShelfData.json(4): \"Lunch_Shop\" sells the Zest_Res without end: give it a \"maxBuyCount\", or let the "
                    + "\"priceSettings\" of the Zest_Res sell some each day",
                "ShopShelfData.json(4): the \"icon\" of \"Lunch_Shop\" hides what is in it: without one, its cell shows that",
            ],
            Faults("Den_Episode", "Nest_Episode", "Plot_Shop", "Chore"));
    }

    [Fact]
    public void A_doormat_in_the_way_of_others_is_told()
    {
        // Kennel_Spot's mat lies 1 from Barrel_Spot's, which belongs to no scene and so meets it.
        // Swing_Spot's mat is just as near to Kennel_Spot's, but one is for Summer and the other
        // for Winter; from Barrel_Spot's it is 2 away, which is enough. Tent_Spot's mat at z = -1
        // is too near to the way at z = 0.
        Write("DockSpot", """
            {
              "Barrel_Spot": { "shape": "barrel", "at": [16, 4], "mat": [15, -5] },
              "Kennel_Spot": { "shape": "kennel", "at": [16, 4], "mat": [15, -4], "scene": "Summer" },
              "Swing_Spot": { "shape": "swing", "at": [16, 4], "mat": [15, -3], "scene": "Winter" },
              "Tent_Spot": { "shape": "tent", "at": [3, 4], "mat": [3, -1] }
            }
            """);
        Assert.Equal(
            [
                "DockSpot.json(3): its doormat lies on that of Barrel_Spot",
                "DockSpot.json(5): its doormat lies on a way to other stations: x = 0, 13 and -13, and z = 0 must stay free",
            ],
            Faults());
    }

    /// <summary>
    /// A door has to be promised by the same episode that opens it. The test sets right, moved and
    /// forgotten promises side by side.
    /// </summary>
    [Fact]
    public void A_door_that_its_episode_does_not_promise_is_told_and_one_that_moved_on_to_another_at_both()
    {
        Write("SceneData", """
            {
              "Den_Scene": {
                "bounds": { "from": [-5, -5], "to": [5, 5] }, "cameraLimits": { "from": [0, 0], "to": [0, 0] }, "levelData": "Den_Level",
                "objects": [{ "what": { "behaviours": [{ "Kind": "ExitPoint" }] } }]
              }
            }
            """);
        Write("BattleLevelData", """{ "Den_Level": { "LevelStagesData": [] } }""");
        // Both episodes play Den_Scene. The "overrideSaveName" gives the second its own name,
        // "Nest", so that a lock can tell which of them was won.
        Write("EpisodeConfig", """
            {
              "Den_Episode": {
                "id": "Den", "levels": [{ "sceneName": "Den_Scene" }],
                "rewardsImages": ["key"], "rewardsKey": ["unlock_den"]
              },
              "Nest_Episode": { "id": "Nest", "levels": [{ "sceneName": "Den_Scene", "overrideSaveName": "Nest" }] }
            }
            """);
        // Won_Den and Won_DenToo wait for the same level. They are two locks because doors that
        // open together each need one of their own.
        Write("ByLvlLockCondition", """
            { "Won_Den": { "lvlName": "Den_Scene" }, "Won_DenToo": { "lvlName": "Den_Scene" }, "Won_Nest": { "lvlName": "Nest" } }
            """);
        // Den_Door fits its episode. Nest_Door opens with Nest_Episode but names the text that
        // Den_Episode shows, so both episodes are told, one to drop the promise and one to add it.
        // Cave_Door opens with Den_Episode and has no "promisedAs" at all; an empty one would mark
        // it as a surprise.
        Write("VisualTutorialItem", """
            {
              "Den_Door": { "id": "Den", "lock": "Won_Den", "promisedAs": "unlock_den" },
              "Nest_Door": { "id": "Nest", "lock": "Won_Nest", "promisedAs": "unlock_den" },
              "Cave_Door": { "id": "Cave", "lock": "Won_DenToo" }
            }
            """);
        Assert.Equal(
            [
                "VisualTutorialItem.json(3): Den_Episode promises it, but does not open it: "
                    + "take \"unlock_den\" out of its rewardsKey, and its picture out of rewardsImages",
                "VisualTutorialItem.json(3): Nest_Episode opens it, but does not promise it: "
                    + "add \"unlock_den\" to its rewardsKey, and a picture to rewardsImages",
                "VisualTutorialItem.json(4): Den_Episode opens it: "
                    + "\"PromisedAs\" names the text that promises it there, or is \"\" for a surprise",
            ],
            Faults("Den_Episode", "Nest_Episode"));
    }

    [Fact]
    public void A_bundle_needs_a_price_and_something_in_it()
    {
        Write("DefaultBundleOffer", """{ "Empty_Bundle": {}, "Dear_Bundle": { "priceTag": "4,99" } }""");
        Assert.Equal(
            [
                "DefaultBundleOffer.json(1): a number belongs here, without quotes, not \"4,99\"",
                "DefaultBundleOffer.json(1): it needs its \"bundleRewards\"",
                "DefaultBundleOffer.json(1): it needs its \"priceTag\"",
            ],
            Faults());
    }

    /// <summary>
    /// Two rules that span several definitions: one joker for each slot, and a price for each level
    /// that a hero can reach.
    /// </summary>
    [Fact]
    public void Jokers_that_share_a_slot_and_heroes_who_outgrow_their_prices_are_told()
    {
        Write("ItemBlueprint", """
            {
              "Any_Joker": { "icon": "joker", "EquipType": "MainWeapon" },
              "Odd_Joker": { "icon": "joker", "EquipType": "MainWeapon" }
            }
            """);
        Write("GameResource", """{ "Soap_Res": { "icon": "soap" } }""");
        Write("SkinProgressionPriceTable", """
            { "SkinProgressionPriceTable": { "Rows": [{ "Level": 1, "Res1": [1, 1, 1, 1, 1], "Res2": [1, 1, 1, 1, 1] }] } }
            """);
        // One step of evolution with 2 levels lets the hero reach level 2, while the price table
        // above ends with its row for level 1.
        Write("SkinProgressionConfig", """
            {
              "Rat_Progression": {
                "PerLevelEvolveData": { "Res1": "Soap_Res", "Res2": "Soap_Res" }, "EvolveParams": [{ "LevelsPerEvolve": 2 }]
              }
            }
            """);
        Assert.Equal(
            [
                "ItemBlueprint.json(3): Any_Joker is the joker of this slot already: recycling gives one back, and has to know which",
                "SkinProgressionConfig.json(2): its levels go up to 2, but the SkinProgressionPriceTable has no price for level 2",
            ],
            Faults("Rat_Progression"));
    }

    [Fact]
    public void Talents_that_would_do_nothing_and_lucky_things_that_some_grades_lack_are_told()
    {
        Write("GameResource", """{ "Soap_Res": { "icon": "soap" } }""");
        Write("AccountProgressionTreeTemplateBooster", """
            { "Nap_Talent": { "localizationKey": "nap", "icon": "nap", "boosterEffectData": { "Kind": "LevelUpBoosterData" } } }
            """);
        // One talent serves both columns. Its template carries a booster, which is wrong in the
        // first column and right in the second.
        const string Nap = """{ "template": "Nap_Talent", "price": { "price": [{ "res": "Soap_Res", "count": 1 }] } }""";
        // With two dollar signs only the doubled braces insert the constant, and single ones stay
        // JSON. The second column has a row for level 2 but the first has none, so that row is
        // passed over, although its talent would be allowed there.
        Write("AccountProgressionTreeData", $$"""
            {
              "AccountProgressionTreeData": {
                "perLvlDataFirstColumn": [{ "lvl": 1, "data": [{{Nap}}] }], "perLvlDataSecondColumn": [{ "lvl": 2, "data": [{{Nap}}] }]
              }
            }
            """);
        // Sock_Extra is empty, so it has no set with "randomStats" for the grade that is asked
        // for.
        Write("ExtraItemObject", """{ "Sock_Extra": {} }""");
        Write("GlobalExtraItemConfig", """
            { "GlobalExtraItemConfig": { "AllExtraItemObjects": ["Sock_Extra"], "UpgradeSlotsData": [{}] } }
            """);
        Assert.Equal(
            [
                "AccountProgressionTreeData.json(2): a talent with a booster does nothing in the first column: it belongs into the second",
                "AccountProgressionTreeData.json(2): the second column's row of level 2 is passed over: "
                    + "the first column has none of that level",
                "GlobalExtraItemConfig.json(1): Sock_Extra needs a set with \"randomStats\" for Common: "
                    + "every kind is crafted at every grade",
            ],
            Faults());
    }

    /// <summary>
    /// Gives the sentences of the check in a fixed order. The names in used go on to the audit; a
    /// test without any passes an empty array.
    /// </summary>
    IEnumerable<string> Faults(params string[] used)
    {
        var (all, faults) = DefinitionReader.Read(folder, typeof(GameContent).Assembly);
        // The audit runs only if reading found nothing wrong, so content meant for the audit must
        // be readable without a fault. The function answers whether a name exists, and denies just
        // "rat nibble", so tests need no real pictures or clips.
        if (faults.Count == 0) faults = DefinitionAudit.Run(all, folder, (_, name) => name != "rat nibble", used);
        // Ordinal sorting is the same on every machine and in every culture, which the comparisons
        // with fixed lists depend on.
        return faults.Select(fault => fault.ToString()).Order(StringComparer.Ordinal);
    }

    /// <summary>
    /// The file name is the kind of the definitions in it. A second call for the same kind in one
    /// test replaces the first file, so all definitions of a kind go into one call.
    /// </summary>
    void Write(string kind, string json) => File.WriteAllText(Path.Combine(folder, kind + ".json"), json);
}
